/*
 * Shows the detail screen of one venue: photo, contact data and notices, followed by a tab bar
 * with the lesson tab active and that tab's content. The lessons appear as three tinted kind
 * buttons and then a list of programme cards, each mapped from a constant array. Two constant
 * elements, the notice text and the details button, are each placed twice.
 */
import { colors } from '@/components/look/theme';

import { Gap, Tabs } from '../kit/bars';
import { Box, Pic, Tap, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Card } from '../kit/cards';
import { Flag, PageDots } from '../kit/labels';
import { Block, Page } from '../kit/Page';
import { BigPhoto } from '../kit/reviews';

/**
 * The third item is a bare red, green, blue list that the button style completes with an alpha, so
 * '76, 117, 255' becomes rgba(76, 117, 255, 0.2). It must hold exactly three channels and no
 * brackets. as const keeps the picture names as literal types.
 */
const kinds = [
  ['img_class_character_1', '정규수업(3개월)', '242, 134, 181'],
  ['img_class_character_2', '1개월 Class', '76, 117, 255'],
  ['img_class_character_3', '1Day Class', '255, 220, 1'],
] as const;
/**
 * Order is programme, period, kind. The period is the React key, because programme and kind repeat
 * in the first two entries; two programmes with the same period would clash.
 */
const programmes = [
  ['옐루챔프', '2022년도 봄학기', '학기제'],
  ['옐루챔프', '2022년도 겨울학기', '학기제'],
  ['옐루짐', '2022년 4월', '월수업'],
  ['옐루아트', '2022년 4월 30일', '특강'],
];
/**
 * One element can stand in several places of a tree, and React mounts each separately. It appears
 * once in a bordered box and once in a grey one, so an edit changes both.
 */
const notice = <Words style={{ lineHeight: 21 }}>{'법정공휴일 휴강 안내드립니다.\n휴관 일정 : 22.03.01'}</Words>;
/**
 * Closes both the contact part and the notice part; its own top margin sets the distance, so
 * neither place adds one.
 */
const more = <FullButton kind="border" label="수업 상세보기" style={{ marginTop: 20 }} />;

/**
 * The contact labels have a fixed width of 60, which lines up the values of both rows whatever the
 * label length. The spacer between kinds and programmes is itself a child of a box with gap 10, so
 * the visible distance is 10 + 10 + 10 = 30.
 */
export default function YeluFind08() {
  return (
    <Page background={colors.grayF}>
      <Box look="bgWhite">
        <BigPhoto share={0.80769} />
        <Box style={{ padding: 20 }}>
          <Box spread>
            <Words look="bold" style={{ fontSize: 24 }}>
              옐루옐루 햇살점
            </Words>
            <Box row style={{ gap: 4 }}>
              <Pic name="ic_like" size={[12.2, 10.8]} />
              <Words look={['font12', 'textGray8']}>500</Words>
            </Box>
          </Box>
          <Box row style={{ gap: 6, marginVertical: 14 }}>
            <Flag>사전접수 가능</Flag>
            <Flag>예약가능</Flag>
          </Box>
          {[
            ['주소', '놀이로 12 (햇살동)'],
            ['연락처', '02-000-0000'],
          ].map(([label, value]) => (
            <Box key={label} row style={{ paddingVertical: 4 }}>
              <Words look="textGray8" style={{ width: 60 }}>
                {label}
              </Words>
              <Words>{value}</Words>
            </Box>
          ))}
          {more}
        </Box>
      </Box>
      <Block>
        <Words look="h1" style={{ marginBottom: 14 }}>
          안내사항
        </Words>
        <Box style={{ marginBottom: 10, padding: 16, borderWidth: 1, borderColor: colors.grayD, borderRadius: 6 }}>
          {notice}
        </Box>
        <Box look="bgGrayF" style={{ marginBottom: 20, padding: 16, borderRadius: 6 }}>
          {notice}
        </Box>
        <Pic name="sample05" style={{ alignSelf: 'center', maxWidth: '100%' }} />
        <PageDots count={3} long style={{ marginTop: 12 }} />
        {more}
      </Block>
      <Gap />
      <Tabs active={1} labels={['정보', '수업', '리뷰']} count="305" />
      <Box look="bgWhite" style={{ gap: 10, padding: 20 }}>
        {kinds.map(([picture, label, tint]) => (
          <Tap
            key={label}
            spread
            style={{
              paddingVertical: 10,
              paddingHorizontal: 20,
              borderRadius: 10,
              backgroundColor: `rgba(${tint}, 0.2)`,
            }}
          >
            <Pic name={picture} />
            <Words look="large">{label}</Words>
          </Tap>
        ))}
        <Box style={{ height: 10 }} />
        {programmes.map(([programme, period, kind]) => (
          <Card key={period} row pressable style={{ justifyContent: 'space-between' }}>
            <Box style={{ gap: 4 }}>
              <Words look={['font12', 'textGray8']}>{programme}</Words>
              <Words look="h2n">{period}</Words>
            </Box>
            <Box>
              <Flag>{kind}</Flag>
            </Box>
          </Card>
        ))}
      </Box>
    </Page>
  );
}
