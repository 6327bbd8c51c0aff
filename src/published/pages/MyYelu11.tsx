/*
 * Renders a static form for writing a review: the product and class concerned, a row of stars,
 * keyword cards, a text field, photo slots and a submit button. Lists at module level feed the
 * keyword cards, photo notes and class facts. The component keeps no state and passes no handlers,
 * so the shown values do not follow input.
 */
import { colors } from '@/components/look/theme';

import { ButtonArea } from '../kit/bars';
import { Box, Pic, HorizontalLine, Tap, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Card } from '../kit/cards';
import { Label, PhotoSlots, TextArea } from '../kit/fields';
import { CheckMark, ChoiceCard } from '../kit/marks';
import { PictureRow, QuantityLine } from '../kit/mypage';
import { Notes } from '../kit/orders';
import { Block, Page, HorizontalScroll } from '../kit/Page';
import { ValueRow } from '../kit/values';

/**
 * Icon name and label, unpacked by position. The icon name is also the React key, so an icon may
 * appear once. The const assertion keeps the names as literal types instead of plain strings.
 */
const keywords = [
  ['ic_like_blue', '아이들이 마음을 잘 헤아려주세요'],
  ['ic_fun', '아이가 재미있어해요'],
  ['ic_credit', '칭찬을 잘해주세요'],
  ['ic_adore', '선생님이 아이를 예뻐해요'],
  ['ic_counseling', '상담이 친절해요'],
  ['ic_data', '다양한 자료로 수업해요'],
  ['ic_level', '아이들 수준에 맞춰 수업해요'],
  ['ic_class_blue', '수업 구성이 좋아요'],
] as const;
/**
 * Handed to Notes in this order, below the photo slots.
 */
const photoRules = [
  'JPEG, JPG, PNG만 첨부 가능하고 최대 100MB까지 등록 가능합니다.',
  '이미지는 최대 5개까지 첨부 가능합니다.',
  '상품과 무관한 사진 및 욕설/비속어가 포함된 리뷰는 고지 없이 삭제될 수 있습니다',
];
/**
 * Label and value rows for the class card, keyed by label; the \n puts the floor on a line of its
 * own.
 */
const facts = [
  ['장소', '서울특별시 옐루구 놀이로 12\n햇살백화점 5층'],
  ['수업일정', '2022.03.05 ~ 2022.05.28'],
  ['수업시간', '토요일, 10:00 ~ 11:00'],
  ['선생님', '콩콩쌤'],
  ['자녀이름', '김하늘'],
];

/**
 * The numbers 1 to 5 serve as keys and build the labels: star 3 is labelled '별점 3점'. The character
 * count is a fixed pair of strings, 74 and /4000, and is not computed from the text.
 */
export default function MyYelu11() {
  return (
    <Page background={colors.grayF}>
      <Block first>
        <PictureRow name="옐루 친구들 인형">
          <QuantityLine />
        </PictureRow>
      </Block>
      <Block>
        <Card flat>
          <PictureRow flag="옐루챔프" name="2022년도 봄학기" />
          <HorizontalLine style={{ marginBottom: 10 }} />
          {facts.map(([label, value]) => (
            <ValueRow key={label} label={label}>
              {value}
            </ValueRow>
          ))}
        </Card>
      </Block>
      <Block>
        <Words look="h2" style={{ marginBottom: 14 }}>
          수업은 어떠셨나요?
        </Words>
        <Box row look="jCenter" style={{ gap: 6, paddingVertical: 20, borderWidth: 1, borderColor: colors.grayD }}>
          {[1, 2, 3, 4, 5].map((star) => (
            <Tap key={star} label={`별점 ${star}점`}>
              <Pic name="ic_star_g_20" size={[32, 32]} />
            </Tap>
          ))}
        </Box>
        <Words look={['font12', 'textGrayA']} style={{ marginVertical: 10, textAlign: 'right' }}>
          중복선택 가능
        </Words>
        {keywords.map(([icon, label]) => (
          <ChoiceCard key={icon}>
            <Pic name={icon} />
            <Words look={['body', 'flex1', 'mL10']}>{label}</Words>
            <CheckMark />
          </ChoiceCard>
        ))}
        <Box style={{ height: 20 }} />
        <Label required>내용</Label>
        <TextArea placeholder="내용을 입력해주세요.(최대 4000자)" count={['74', '/4000']} height={220} />
        <Box style={{ height: 24 }} />
        <Label>사진등록</Label>
        <HorizontalScroll>
          <PhotoSlots />
        </HorizontalScroll>
        <Notes lines={photoRules} style={{ marginTop: 20 }} />
      </Block>
      <ButtonArea>
        <FullButton label="등록하기" />
      </ButtonArea>
    </Page>
  );
}
