/*
 * Renders the page for applying coupons to an order. Each ordered product is followed by its own
 * coupon dropdown, and a second block shows the total discount, the apply button and the terms of
 * use.
 */
import { colors, font } from '@/components/look/theme';

import { Box, HorizontalLine, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Dropdown } from '../kit/fields';
import { Notes, OrderedProduct } from '../kit/orders';
import { Block, Page } from '../kit/Page';

const notes = [
  '모든 쿠폰에는 사용기간이 있으며, 사용하신 쿠폰은 소멸됩니다.',
  '주문 취소 시 쿠폰은 재발급이 되지 않으니 이 점 유의해주시기 바랍니다.',
  '일부 상품은 쿠폰에서 제외됩니다.',
];

/**
 * The two dropdowns show both cases: no usable coupon, where the field is disabled, and coupons to
 * choose from, where it isn't. The currency unit is nested in the amount so that it stays on the
 * same line while using a smaller, thinner look.
 */
export default function YeluMall08() {
  return (
    <Page background={colors.grayF}>
      <Block first>
        <Words look="h2" style={{ marginBottom: 14 }}>
          상품 할인
        </Words>
        <OrderedProduct />
        <Dropdown
          text="적용 가능한 쿠폰이 없습니다."
          look={['font12', 'textGray8']}
          low
          disabled
          arrow="ic_arrow_b_5_disable"
          style={{ marginTop: 14 }}
        />
        <HorizontalLine style={{ marginVertical: 20 }} />
        <OrderedProduct />
        <Dropdown
          text="쿠폰 선택"
          look={['font12', 'textGrayA']}
          low
          arrow="ic_arrow_b_5_disable"
          style={{ marginTop: 14 }}
        />
      </Block>
      <Block style={{ gap: 20 }}>
        <Box spread>
          <Words look={['h1', 'thin']}>총 쿠폰 할인 금액</Words>
          <Words look={['bold', 'textRed']} style={{ fontSize: font.tit }}>
            -2,000<Words look={['font12', 'thin', 'textRed']}>원</Words>
          </Words>
        </Box>
        <FullButton label="적용하기" />
        <Notes lines={notes} />
      </Block>
    </Page>
  );
}
