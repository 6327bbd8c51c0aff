/*
 * Renders the filled shopping cart for products. Tabs and the select-all row form the top slot,
 * and a summary panel with the order button forms the bottom slot. Between them come blocks for
 * normal delivery, food delivery and products that can't be bought, then the sums once more. Panel
 * and final block share the same rows and button, so a change to either constant shows in both
 * places.
 */
import { colors } from '@/components/look/theme';

import { Tabs } from '../kit/bars';
import { Box, HorizontalLine, Words } from '../kit/basics';
import { FullButton, Link } from '../kit/buttons';
import { CartProduct, CartTop } from '../kit/cart';
import { Block, Page } from '../kit/Page';
import { Handle } from '../kit/Sheet';
import { PaymentRows, Total, Amount } from '../kit/values';

/**
 * Amounts are finished strings with commas and sign; nothing is calculated from them here. The
 * const assertion keeps kind as the literal 'red' rather than any string.
 */
const sums = [
  { label: '제품 금액', amount: '272,000' },
  { label: '할인 금액', amount: '-272,000', kind: 'red' },
  { label: '배송비', amount: '0' },
] as const;
/**
 * The first product repeats this four times with a space after each copy, and trim drops the last
 * space: 4 × 12 − 1 = 47 characters, a long name for the wrapping case.
 */
const name = '옐루옐루 어린이카메라';
/**
 * One element used in two places. React elements are only descriptions, so each place still mounts
 * its own button.
 */
const button = <FullButton label="주문하기 (3)" />;

export default function YeluMall05() {
  return (
    <Page
      background={colors.grayF}
      top={
        <>
          <Tabs labels={['옐루몰 3', '프로그램 2']} />
          <CartTop text="전체선택 (3/3)" all />
        </>
      }
      bottom={
        <Box
          look="bgWhite"
          style={{ paddingTop: 15, paddingHorizontal: 20, paddingBottom: 20, boxShadow: '0 0 6px rgba(0, 0, 0, 0.16)' }}
        >
          <Handle gap={11} />
          <PaymentRows rows={sums} />
          <HorizontalLine style={{ marginTop: 14, marginBottom: 9 }} />
          <Box spread style={{ marginBottom: 8 }}>
            <Words>총 결제 예정금액</Words>
            <Amount amount="456,456,456 " look="h2" unitLook="font12" />
          </Box>
          {button}
        </Box>
      }
    >
      <Block first>
        <Words look="h2" style={{ marginBottom: 8 }}>
          일반배송
        </Words>
        <CartProduct name={`${name} `.repeat(4).trim()} price="123,130,000" count="123" />
        <HorizontalLine />
        <CartProduct name={name} option />
      </Block>
      <Block>
        <Words look="h2" style={{ marginBottom: 8 }}>
          식품배송
        </Words>
        <CartProduct name={name} picture="sample03" option />
      </Block>
      <Block>
        <Box spread style={{ marginBottom: 8 }}>
          <Words look="h2">구매불가제품</Words>
          <Link look="textGrayA">구매불가 삭제</Link>
        </Box>
        <CartProduct name="보리차 500ml 20개입" picture="sample03" option stopped />
      </Block>
      <Block>
        <PaymentRows rows={sums}>
          <Total label="총 결제 예정금액" amount="456,456,456" unit=" 원" unitLook="h4" />
        </PaymentRows>
        <Words look={['font12', 'textGray8']} style={{ textAlign: 'right', marginBottom: 40 }}>
          쿠폰은 주문서에서 사용 가능합니다.
        </Words>
        {button}
      </Block>
    </Page>
  );
}
