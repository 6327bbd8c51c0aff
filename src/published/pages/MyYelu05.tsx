/*
 * Renders a static list of class payments in two blocks, one with paid entries and one with a
 * cancelled entry, followed by a no-data element and the footer.
 */
import { Footer } from '../kit/Footer';
import { Block, Page } from '../kit/Page';
import { Gap } from '../kit/bars';
import { HorizontalLine } from '../kit/basics';
import { Flag } from '../kit/labels';
import { ClassItem, Nodata, OrderHead, Period } from '../kit/mypage';

/**
 * Placed twice in the first block, so an edit changes both entries.
 */
const paid = <ClassItem state={<Flag kind="main">결제완료</Flag>} />;

export default function MyYelu05() {
  return (
    <Page>
      <Period />
      <Block first>
        <OrderHead />
        {paid}
        <HorizontalLine />
        {paid}
      </Block>
      <Gap />
      <Block first>
        <OrderHead />
        <ClassItem state={<Flag kind="ended">취소완료</Flag>} />
      </Block>
      <Nodata />
      <Footer />
    </Page>
  );
}
