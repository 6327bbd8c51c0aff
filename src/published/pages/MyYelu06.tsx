/*
 * Renders a static detail page for a class order: date and order number beside a link to the class
 * information, then the booked classes, the payment summary and the footer. The class list is
 * driven by a constant, and the component holds no state.
 */
import { colors } from '@/components/look/theme';

import { Gap } from '../kit/bars';
import { Box, Pic, HorizontalLine, Tap, Words } from '../kit/basics';
import { SmallButtons } from '../kit/buttons';
import { Footer } from '../kit/Footer';
import { Flag } from '../kit/labels';
import { ClassItem, OrderPayment } from '../kit/mypage';
import { Block, Page } from '../kit/Page';
import { ClassFacts, sampleRemark } from '../kit/values';

/**
 * State holds a ready element, not a name to look up. The last remark joins the sample text to
 * itself with a space, giving a longer text than the other two.
 */
const items = [
  { state: <Flag>결제완료</Flag>, remark: sampleRemark },
  { state: <Flag kind="ended">취소완료</Flag>, remark: sampleRemark },
  { state: <Flag>결제완료</Flag>, remark: `${sampleRemark} ${sampleRemark}` },
];

/**
 * The divider is drawn before an item when index is above 0, so three items get two dividers and
 * none leads the list.
 */
export default function MyYelu06() {
  return (
    <Page background={colors.grayF}>
      <Block first style={{ flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' }}>
        <Box style={{ gap: 6 }}>
          <Words look="h2">2022-03-30</Words>
          <Words look="textGray8">{'주문번호 10330220330\u200b'}</Words>
        </Box>
        <Tap row style={{ gap: 6 }}>
          <Words>내 수업정보</Words>
          <Pic name="icon_arrow_back" />
        </Tap>
      </Block>
      <Block>
        {items.map(({ state, remark }, index) => (
          <Box key={index}>
            {index > 0 && <HorizontalLine style={{ marginVertical: 20 }} />}
            <ClassItem state={state} picture="sample02" />
            <ClassFacts remark={remark} />
            <SmallButtons labels={['결제취소']} />
          </Box>
        ))}
      </Block>
      <OrderPayment />
      <Gap />
      <Footer />
    </Page>
  );
}
