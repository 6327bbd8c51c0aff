/*
 * Renders a static cancel request page for a class: order number, class facts with a doubled
 * sample remark, reason section, and a disabled request button placed after a gap as the last
 * child of the page.
 */
import { colors } from '@/components/look/theme';

import { Gap, DisabledButtonArea } from '../kit/bars';
import { CancelReason, ClassItem, OrderNumber } from '../kit/mypage';
import { Block, Page } from '../kit/Page';
import { ClassFacts, sampleRemark } from '../kit/values';

export default function MyYelu07() {
  return (
    <Page background={colors.grayF}>
      <Block first>
        <OrderNumber />
      </Block>
      <Block>
        <ClassItem />
        <ClassFacts remark={`${sampleRemark} ${sampleRemark}`} />
        <CancelReason />
      </Block>
      <Gap />
      <DisabledButtonArea label="취소 요청" />
    </Page>
  );
}
