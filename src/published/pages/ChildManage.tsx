/*
 * Shows the list of children with its empty message and three sample cards on one screen, since
 * neither depends on a condition. The cards differ in `gender` alone and take their index as key,
 * because "F" occurs twice and would clash as one.
 */
import Button, { ButtonType } from '@/components/controls/Button';
import Plus from '@/components/controls/Plus';
import EmptyContent from '@/components/loading/EmptyContent';
import { Images } from '@/components/look/images';

import { Words } from '../kit/basics';
import { Page } from '../kit/Page';

import { ChildItem, sampleChild } from './ChildItem';

/**
 * ChildItem draws its edit button when `onPressModify` is given, so the cards need a function even
 * though it does nothing.
 */
const nothing = () => undefined;

export default function ChildManage() {
  return (
    <Page padded>
      <Words look={['font20', 'bold', 'mB30']}>OOO님의 자녀 정보입니다.</Words>
      <EmptyContent image={Images.img_character_small_1} message="등록된 자녀정보가 없습니다." />
      <Words look={['textGray8', 'textUnderline', 'asEnd']} style={{ marginBottom: 14 }}>
        자녀정보 삭제
      </Words>
      {['F', 'M', 'F'].map((gender, index) => (
        <ChildItem key={index} {...sampleChild} gender={gender} onPressModify={nothing} />
      ))}
      <Button type={ButtonType.outline} label="자녀정보 추가" nextComponent={<Plus />} onPress={nothing} />
    </Page>
  );
}
