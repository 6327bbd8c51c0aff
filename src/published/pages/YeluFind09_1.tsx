/*
 * Forms the order sheet for a lesson: title, child selection drawn with its list open, a request
 * text, an add-child link and the total, above cart and booking buttons. The child list is mapped
 * from a constant array and laid over the fields below it.
 */
import { colors } from '@/components/look/theme';

import { Box, HorizontalLine, Tap, Words } from '../kit/basics';
import { FullButton, Link } from '../kit/buttons';
import { Dropdown, TextArea } from '../kit/fields';
import { Sheet } from '../kit/Sheet';
import { Total } from '../kit/values';

/**
 * Position matters: index 0 is the message for having no children and is drawn in grey, the later
 * ones in black. Each text is also a React key, so two children with identical text would clash.
 */
const children = ['등록된 자녀가 없습니다.', '김하늘 (48개월, 남아)', '김바다 (18개월, 여아)'];

/**
 * The list is absolute at 54 below the top of the dropdown's box, so opening it doesn't push the
 * text area down. It covers the text area instead, which needs zIndex 1 on the surrounding box, as
 * later siblings would otherwise paint over it. Both buttons have flex: 1 and share the row
 * equally; the cart button passes its own text as a child to get black lettering on the disable
 * kind.
 */
export default function YeluFind09_1() {
  return (
    <Sheet
      style={{ paddingBottom: 20 }}
      buttons={
        <Box row>
          <FullButton kind="disable" style={{ flex: 1 }}>
            <Words look={['btnFullText', 'textBlack']}>장바구니</Words>
          </FullButton>
          <FullButton label="예약하기" style={{ flex: 1 }} />
        </Box>
      }
    >
      <Box look="bgGrayF" style={{ gap: 4, padding: 16 }}>
        <Words look="textGray8">옐루챔프</Words>
        <Words look="h2">놀이체육 첫걸음(20~35개월)</Words>
      </Box>
      <Box style={{ zIndex: 1, marginTop: 14 }}>
        <Dropdown text="자녀 선택" />
        <Box style={{ position: 'absolute', top: 54, left: 0, right: 0 }}>
          {children.map((child, index) => (
            <Tap
              key={child}
              look={['h54Box', 'bgGrayF', 'jCenter']}
              style={{ paddingHorizontal: 20, borderBottomWidth: 1, borderColor: colors.grayD }}
            >
              <Words look={['h2n', index ? 'textBlack' : 'textGrayA']}>{child}</Words>
            </Tap>
          ))}
        </Box>
      </Box>
      <Box look="mT10">
        <TextArea placeholder="내용을 입력해주세요.(최대 4000자)" height={110} />
      </Box>
      <Link look="font12" style={{ alignSelf: 'flex-end', marginTop: 10 }}>
        자녀추가
      </Link>
      <HorizontalLine color={colors.black} height={2} style={{ marginTop: 24, marginBottom: 16 }} />
      <Total label="총 결제 예정금액" amount="216,000" unitLook="h4" />
      <Words look={['small', 'textGray8']} style={{ marginTop: 8, textAlign: 'right' }}>
        * 주문할인/쿠폰은 주문서 및 장바구니에서 확인하실 수 있습니다.
      </Words>
    </Sheet>
  );
}
