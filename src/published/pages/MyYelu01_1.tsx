/*
 * Renders a static membership page: the first block states the grade, its benefit period and the
 * payment total of the month, and the second explains the benefit and two ways to reach the grade.
 * The component takes no props and holds no state, so name, dates and amounts are literals in the
 * markup.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, HorizontalLine, Tap, Words } from '../kit/basics';
import { Block, Page } from '../kit/Page';
import { ValueRow, Amount } from '../kit/values';

export default function MyYelu01_1() {
  return (
    <Page background={colors.grayF}>
      <Block first>
        <Words look="h2n" style={{ marginVertical: 14, textAlign: 'center' }}>
          <Words look="h2">옐루맘</Words>
          {'님 회원등급은 '}
          <Words look={['h2', 'textMain']}>Premium</Words>
          {'입니다\u200b.'}
        </Words>
        <Box look="bgGrayF" style={{ padding: 16, borderRadius: 10 }}>
          <ValueRow label="Premium 혜택 기간">2022.03.05 ~ 2022.05.28</ValueRow>
          <ValueRow label="당월 누적 결제금액">
            <Amount amount="50,000" unit=" 원" unitLook={['font12', 'thin']} />
          </ValueRow>
        </Box>
      </Block>
      <Block>
        <Words look="h2">Premium 회원 혜택</Words>
        <Words look="textGray8" style={{ marginTop: 10, paddingBottom: 20, lineHeight: 21 }}>
          옐루튜브에서 제공되는 프리미엄 콘텐츠 재생이 가능합니다.
        </Words>
        <HorizontalLine />
        <Words look={['h2', 'mV20']}>Premium 등급이 되려면?</Words>
        <Tap spread>
          <Words look="h2n">문화센터 수업 등록</Words>
          <Pic name="icon_arrow_back" size={[6, 10]} />
        </Tap>
        <Words look="textGray8" style={{ marginTop: 8, lineHeight: 21 }}>
          {'등록하신 수업 기간 동안 Premium 회원으로\n등급이 부여됩니다.'}
        </Words>
        <HorizontalLine color={colors.grayF} style={{ marginVertical: 20 }} />
        <Tap>
          <Words look="h2n">{'당월 누적 결제금액 달성\u200b'}</Words>
        </Tap>
        <Words look="textGray8" style={{ marginTop: 8, lineHeight: 21 }}>
          {
            '옐루몰, 홈스쿨 수업 등 옐루옐루앱에서\u200b\n결제 금액 4만원, 8만원, 12만원 달성 시,\n각각 달성시점부터 30일 혜택 기간이 제공됩니다.\u200b'
          }
        </Words>
      </Block>
    </Page>
  );
}
