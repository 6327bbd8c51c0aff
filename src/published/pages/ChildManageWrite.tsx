/*
 * Draws the form for a child's details from the app's real form controls. Birthday, sex and photo
 * live in the page's state and flow back into the controls that set them, whereas the name field
 * is left to itself. The button at the end has an empty handler, so nothing entered here leaves
 * the page.
 */
import { useState } from 'react';
import { Image } from 'react-native';

import Button from '@/components/controls/Button';
import DatePicker from '@/components/forms/DatePicker';
import Input, { InputTitle } from '@/components/forms/Input';
import ToggleButtons from '@/components/forms/ToggleButtons';
import { colors } from '@/components/look/theme';
import ProfilePhotoPlaceHolder from '@/components/photos/ProfilePhotoPlaceHolder';
import { Touchable } from '@/components/pressing/Touchable';

import { Box, Pic } from '../kit/basics';
import { Page, Spacer } from '../kit/Page';

import { sampleChild } from './ChildItem';

/**
 * The values are the codes that ChildItem's `gender` understands. Keeping the list outside the
 * component means `find` returns the very same objects that are passed as `items`.
 */
const sexes = [
  { label: '남자', value: 'M' },
  { label: '여자', value: 'F' },
];

export default function ChildManageWrite() {
  const [birthday, setBirthday] = useState<Date>();
  // Stores the code and not the item. While it is undefined, `find` matches nothing and no toggle
  // is selected.
  const [sex, setSex] = useState<string>();
  // Pressing the photo area puts the sample picture here at once, without a picker; until then the
  // placeholder is drawn. The area is 100 wide and the photo 90, so the camera badge at its right
  // edge sticks out 10 beyond the photo.
  const [photo, setPhoto] = useState<string>();
  return (
    <Page padded>
      <Input title="이름" isMandatory placeholder="이름" />
      <InputTitle title="생년월일" isMandatory />
      <DatePicker date={birthday} onSelectDate={setBirthday} />
      <InputTitle title="성별" isMandatory />
      <ToggleButtons
        items={sexes}
        labelExtractor={({ label }) => label}
        selected={sexes.find(({ value }) => value === sex)}
        onSelected={({ value }) => setSex(value)}
      />
      <InputTitle title="사진 등록" />
      <Touchable aria-label="사진 추가" style={{ width: 100 }} onPress={() => setPhoto(sampleChild.uri)}>
        {photo ? (
          <Image
            source={{ uri: photo }}
            style={{ width: 90, height: 90, borderRadius: 45, backgroundColor: colors.grayF }}
          />
        ) : (
          <ProfilePhotoPlaceHolder />
        )}
        <Box
          look={['center', 'bgWhite']}
          style={{
            position: 'absolute',
            right: 0,
            bottom: 0,
            width: 32,
            height: 32,
            borderWidth: 1,
            borderColor: colors.grayD,
            borderRadius: 16,
          }}
        >
          <Pic name="icon_ionic_ios_camera" size={[16, 13]} />
        </Box>
      </Touchable>
      <Spacer />
      <Button label="수정" onPress={() => undefined} />
    </Page>
  );
}
