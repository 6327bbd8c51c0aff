/*
 * Renders a static cancel request page for one product, with picture, quantity, amount, stepper
 * and reason section. The request button goes in through the bottom prop of Page, not as a child.
 */
import { colors } from '@/components/look/theme';

import { DisabledButtonArea } from '../kit/bars';
import { Box, Words } from '../kit/basics';
import { Frame } from '../kit/cards';
import { Stepper } from '../kit/cart';
import { CancelReason, OrderNumber, QuantityLine } from '../kit/mypage';
import { Block, Page } from '../kit/Page';
import { Amount } from '../kit/values';

/**
 * flexGrow lets the second block take up spare height when the content is shorter than its
 * container.
 */
export default function MyYelu04() {
  return (
    <Page background={colors.grayF} bottom={<DisabledButtonArea label="취소 요청" />}>
      <Block first>
        <OrderNumber />
      </Block>
      <Block style={{ flexGrow: 1 }}>
        <Words look="h2n" style={{ marginBottom: 14 }}>
          옐루옐루 어린이카메라
        </Words>
        <Box row style={{ gap: 16 }}>
          <Frame name="sample02" />
          <Box style={{ flex: 1, gap: 8 }}>
            <QuantityLine quantity="수량 : 1개" option="옵션 : 핑크/2T" />
            <Amount amount="69,000" />
            <Stepper count="123" />
          </Box>
        </Box>
        <CancelReason />
      </Block>
    </Page>
  );
}
