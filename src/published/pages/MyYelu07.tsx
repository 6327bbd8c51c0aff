import { colors } from '@/components/look/theme';

import { Gap, WaitingFoot } from '../kit/bars';
import { CancelReason, ClassItem, OrderNumber } from '../kit/mypage';
import { Block, Page } from '../kit/Page';
import { ClassFacts, shy } from '../kit/values';

export default function MyYelu07() {
  return (
    <Page ground={colors.grayF}>
      <Block first>
        <OrderNumber />
      </Block>
      <Block>
        <ClassItem />
        <ClassFacts remark={`${shy} ${shy}`} />
        <CancelReason />
      </Block>
      <Gap />
      <WaitingFoot label="취소 요청" />
    </Page>
  );
}
