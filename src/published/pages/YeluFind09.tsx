/*
 * Shows one lesson for sale: photo, description, prices, schedule, application period and teacher,
 * with the booking button handed to Page as its bottom. A frame style and a price element are
 * module constants, each used in two places, and the remaining content is written inline.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, Words } from '../kit/basics';
import { Teacher } from '../kit/booking';
import { FullButton } from '../kit/buttons';
import { Card } from '../kit/cards';
import { Flag, PageDots } from '../kit/labels';
import { Block, Page } from '../kit/Page';
import { BigPhoto } from '../kit/reviews';
import { ValueRow } from '../kit/values';

/**
 * Frames the schedule and the application period; the second adds centring after it in a style
 * array. The lower margin of 24 is the distance to whatever follows.
 */
const box = {
  marginTop: 10,
  marginBottom: 24,
  padding: 16,
  borderWidth: 1,
  borderColor: colors.grayD,
  borderRadius: 6,
};
/**
 * Placed twice, beside the discount rate and on a line by itself, so both show the same figure.
 * The unit is nested in the amount's text to stay on its baseline in a smaller size.
 */
const price = (
  <Words look={['font22', 'bold']}>
    216,000<Words look={['h3', 'bold']}>원</Words>
  </Words>
);

/**
 * The prices are separate literals that have to agree: 240,000 less 10% is 216,000, and the 10% is
 * repeated in the blue notice for former pupils, so a new rate means changing each of them. The
 * struck-through unit repeats the colour and line because it sets its own smaller size. The
 * schedule part has no bottom padding since the last frame already ends with a margin of 24. In
 * the schedule row, flexWrap lets the dates drop below the flag on narrow screens. The two source
 * lines of the description are joined by a single space.
 */
export default function YeluFind09() {
  return (
    <Page background={colors.grayF} bottom={<FullButton kind="main" label="예약하기" />}>
      <Box look="bgWhite">
        <BigPhoto share={0.80769} />
        <Box style={{ gap: 8, padding: 20, borderBottomWidth: 1, borderColor: colors.grayD }}>
          <Words look={['h2n', 'textGray8']}>옐루챔프</Words>
          <Words look={['title', 'bold']}>놀이체육 첫걸음(20~35개월)</Words>
          <Words style={{ lineHeight: 21 }}>
            엄마와 함께 구르고 뛰고 매달리며 몸의 균형을 익히는 놀이체육 수업입니다. 매주 새로운 교구와 이야기로 아이의
            호기심과 상상력을 키워줍니다.
          </Words>
          <Words look="textGrayA" style={{ fontSize: 15, textDecorationLine: 'line-through' }}>
            240,000
            <Words look="textGrayA" style={{ fontSize: 11, textDecorationLine: 'line-through' }}>
              원
            </Words>
          </Words>
          <Box row style={{ gap: 8 }}>
            <Words look={['font22', 'bold', 'textRed']}>10%</Words>
            {price}
            <Box>
              <Flag kind="main">사전예약접수</Flag>
            </Box>
          </Box>
          {price}
          <Box
            row
            look="btnActive"
            style={{ gap: 12, padding: 14, borderWidth: 1, borderColor: colors.main, borderRadius: 6 }}
          >
            <Pic name="ic_noti_blue" />
            <Box style={{ flex: 1, gap: 4 }}>
              <Words look={['small', 'textGray8']}>{'고객님은 이전 수업 수강자입니다. '}</Words>
              <Words look={['small', 'textMain']}>현재 10% 할인가로 사전예약접수가 가능합니다.</Words>
            </Box>
          </Box>
        </Box>
        <Box style={{ padding: 20, paddingBottom: 0 }}>
          <Words look="h2">수업일정</Words>
          <Box style={box}>
            <ValueRow label="수업일정">
              <Box row style={{ flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 }}>
                <Flag>학기제</Flag>
                <Words>2022.03.05 ~ 2022.05.28</Words>
              </Box>
            </ValueRow>
            <ValueRow label="수업시간">토요일, 10:00 ~ 11:00</ValueRow>
          </Box>
          <Words look="h2">접수기간</Words>
          <Box style={[box, { alignItems: 'center' }]}>
            <Words>2022.02.16 ~ 2022.02.28</Words>
          </Box>
        </Box>
      </Box>
      <Block>
        <Words look="h2" style={{ marginBottom: 14 }}>
          선생님 정보
        </Words>
        <Card>
          <Teacher play subjects flag="옐루홈 예약가능" />
        </Card>
        <PageDots count={3} long style={{ marginTop: 12, marginBottom: 30 }} />
        <Words look="h2">상세정보</Words>
      </Block>
    </Page>
  );
}
