/*
 * Renders the order form for products, from top to bottom: ordered items, buyer, delivery, sums
 * and payment. Everything shown is constant, and the fields are given placeholders but no values
 * or handlers by this page. The address and the card style are kept outside the component because
 * they don't depend on a render.
 */
import { colors } from '@/components/look/theme';

import { CollapsibleHeading } from '../kit/bars';
import { Box, Pic, HorizontalLine, Tap, Words } from '../kit/basics';
import { Dropdown, Entry, TextArea } from '../kit/fields';
import { MainAddress, OrderedProduct, OrderSums, PayBlock } from '../kit/orders';
import { Block, Page } from '../kit/Page';
import { Amount } from '../kit/values';

/**
 * Content of the card for a registered address. Flex 1 lets it take the free width, so long
 * addresses wrap and the arrow stays at the right edge.
 */
const address = (
  <Box style={{ flex: 1, gap: 6 }}>
    <Box row style={{ gap: 8 }}>
      <Words look="h2n">우리집</Words>
      <MainAddress />
    </Box>
    <Words style={{ lineHeight: 21 }}>[04501] 서울특별시 옐루구 놀이로 12 햇살빌딩 3층</Words>
    <Words look={['font12', 'textRed']}>주소 관리에서 상세주소를 입력해주세요.</Words>
  </Box>
);
/**
 * Shared by the two address cards, one with a registered address and one asking for it. Both cards
 * thus keep the same frame and spacing.
 */
const card = { marginBottom: 10, padding: 20, borderWidth: 1, borderColor: colors.grayD };

/**
 * Some figures are written by hand and have to agree. The heading's count of 2 matches the two
 * ordered products in the block below. In the sums, the red discount of -4,000 is the total of the
 * two small rows under it, -2,000 for products and -2,000 for coupons; changing one of these means
 * changing the red row as well.
 */
export default function YeluMall07() {
  return (
    <Page background={colors.grayF}>
      <CollapsibleHeading label="주문제품">
        <Amount amount="2" look="h2" unit="개" unitLook={['font12', 'thin']} />
      </CollapsibleHeading>
      <Block>
        <OrderedProduct />
        <HorizontalLine style={{ marginVertical: 20 }} />
        <OrderedProduct />
      </Block>
      <Block style={{ gap: 10 }}>
        <Words look="h2">주문자 정보</Words>
        <Entry placeholder="주문하시는 분 이름을 입력해주세요." />
        <Entry placeholder="주문하시는 분 휴대폰 번호를 입력해주세요." />
      </Block>
      <Block>
        <Words look="h2" style={{ marginBottom: 14 }}>
          배송정보
        </Words>
        <Tap row style={card}>
          {address}
          <Pic name="ic_arrow_b_5" turn={-90} />
        </Tap>
        <Tap spread style={card}>
          <Words look="large">{'등록된 주소가 없습니다.\n주소를 등록해주세요.'}</Words>
          <Pic name="ic_arrow_b_5" turn={-90} />
        </Tap>
        <Dropdown text="배송 시 요청사항을 선택해주세요." style={{ marginBottom: 10 }} />
        <Box>
          <TextArea placeholder="내용을 직접 입력해주세요." height={100} />
          {(
            [
              ['0', 'textGray8'],
              ['1', 'textBlack'],
            ] as const
          ).map(([count, look]) => (
            <Words key={count} look={['font12', 'textGray8']} style={{ position: 'absolute', right: 12, bottom: 10 }}>
              <Words look={['font12', look]}>{count}</Words>/20
            </Words>
          ))}
        </Box>
        <Box spread style={{ marginVertical: 14 }}>
          <Words look="h2n">받는분 정보</Words>
          <Tap look="tag">
            <Words look="tagText">주문자와 동일</Words>
          </Tap>
        </Box>
        <Entry placeholder="받는분 이름을 입력해주세요." style={{ marginBottom: 10 }} />
        <Entry placeholder="받는분 휴대폰 번호를 입력해주세요." />
      </Block>
      <OrderSums
        amount="456,456,456"
        rows={[
          { label: '제품 금액', amount: '272,000' },
          { label: '할인 금액', amount: '-4,000', kind: 'red' },
          { label: '제품 할인 금액', amount: '-2,000', kind: 'small' },
          { label: '쿠폰 할인 금액', amount: '-2,000', kind: 'small' },
          { label: '배송비', amount: '0' },
        ]}
      />
      <PayBlock agreed amount="456,456,456" />
    </Page>
  );
}
