/*
 * Renders a static coupon page: heading with a count and a sort control, the coupon cards, an
 * empty-list text and usage notes. Each card takes its amount and texts from the coupon list and
 * its colours and icon from a table looked up by the coupon's kind.
 */
import { Footer } from '../kit/Footer';
import { Page } from '../kit/Page';
import { Sort } from '../kit/bars';
import { Box, Pic, Tap, Words } from '../kit/basics';
import { EmptyList } from '../kit/cards';
import { Count } from '../kit/labels';
import { Notes } from '../kit/orders';

/**
 * Each entry holds, in this order, the line and text colour, the background tint and the icon
 * name. The tint is the same colour at 15% opacity: #58bd81 is 88,189,129. Change both together.
 */
const kinds = {
  mall: ['#58bd81', 'rgba(88,189,129,0.15)', 'ic_check_green_10'],
  class: ['#4c75ff', 'rgba(76,117,255,0.15)', 'ic_check_on_10'],
} as const;
/**
 * The const assertion keeps kind as 'mall' or 'class' instead of string, which lets it index the
 * table above; a new kind needs an entry there first. The field least may be left out, as in the
 * last coupon.
 */
const coupons = [
  { kind: 'mall', amount: '1,000원', name: '교구 할인쿠폰', least: '10,000원 이상 구매 시 적용' },
  { kind: 'mall', amount: '3,000원', name: '교구 할인쿠폰', least: '30,000원 이상 구매 시 적용' },
  { kind: 'class', amount: '3,000원', name: '옐루홈 할인쿠폰', least: '30,000원 이상 구매 시 적용' },
  { kind: 'class', amount: '3,000원', name: '놀이체육 첫걸음 할인쿠폰' },
] as const;
const notes = [
  '쿠폰은 중복으로 사용할 수 없으며, 주문상품 1개당 쿠폰 1개 만 사용 가능합니다.\u200b',
  '주문 취소 시, 유효기간이 만료된 쿠폰은 재발급되지 않습니다.\u200b',
  '수업 이용권 쿠폰은 특정 수업에만 적용되며 내부 사정에 따라 추가, 변경될 수 있습니다.\u200b\u200b',
  '일부 상품은 쿠폰 사용이 제외됩니다.',
];

/**
 * The rest object coupon holds what was not unpacked, so the 'in' test narrows its type before
 * least is read. For the fourth coupon it is empty, the test gives false and no minimum line is
 * drawn.
 */
export default function MyYelu08() {
  return (
    <Page>
      <Box style={{ padding: 20 }}>
        <Box spread style={{ marginBottom: 14 }}>
          <Box row style={{ gap: 6 }}>
            <Words look="h2">보유쿠폰</Words>
            <Count>2</Count>
          </Box>
          <Sort label="최근 3개월" />
        </Box>
        {coupons.map(({ kind, amount, name, ...coupon }, index) => {
          // A 'class' coupon gets #4c75ff, its tint and 'ic_check_on_10'. The tint fills the whole
          // card, the left part lays its own background over it, and overflow hidden clips both to
          // the rounded corners.
          const [color, tint, mark] = kinds[kind];
          return (
            <Tap
              key={index}
              row
              style={{
                alignItems: 'stretch',
                overflow: 'hidden',
                marginBottom: 12,
                borderWidth: 1,
                borderColor: color,
                borderRadius: 10,
                backgroundColor: tint,
                boxShadow: '0 0 8px rgba(0, 0, 0, 0.08)',
              }}
            >
              <Box look="bgWhite" style={{ flex: 1, gap: 6, padding: 16 }}>
                <Words look={['font22', 'bold']}>{amount}</Words>
                <Words look={['font12', 'mB10']}>{name}</Words>
                {'least' in coupon && <Words look={['font12', 'textGray8']}>{coupon.least}</Words>}
                <Words look={['font12', 'textGray8']}>2022.03.31까지</Words>
              </Box>
              <Box look="center" style={{ width: 84, gap: 8 }}>
                <Box
                  look="center"
                  style={{ width: 30, height: 30, borderWidth: 1, borderColor: color, borderRadius: 15 }}
                >
                  <Pic name={mark} size={[13, 8.5]} />
                </Box>
                <Words look="h5" style={{ color, lineHeight: 14, textAlign: 'center' }}>
                  {'옐루몰\n제품 쿠폰'}
                </Words>
              </Box>
            </Tap>
          );
        })}
        <EmptyList>보유하신 쿠폰이 없습니다.</EmptyList>
        <Notes lines={notes} />
      </Box>
      <Footer />
    </Page>
  );
}
