/*
 * Composes the place list tab of the finder: FinderPage receives a toolbar and the current search
 * condition as its top, a map button and a highlighted place as its bottom, and the result rows as
 * children. The texts come from three constants, combined differently per row.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, Tap, Words } from '../kit/basics';
import { FinderPage, Place } from '../kit/finder';
import { PageDots } from '../kit/labels';

const once = '서울특별시 옐루구 놀이로 12 (햇살동, 햇살아파트)';
/**
 * Joins the address to itself with a space, giving two of the four Place entries a text about
 * twice as long as the other two.
 */
const twice = `${once} ${once}`;
const flat = '햇살아파트';

/**
 * Tab 0 pairs with the teacher list, which passes tab 1 to the same FinderPage. The three result
 * rows set lined, while the place in the bottom area leaves it out because it sits alone in its
 * own white box. A row without a badge prop, such as the second, simply passes none.
 */
export default function YeluFind03() {
  return (
    <FinderPage
      tab={0}
      top={
        <>
          <Box
            row
            style={{
              justifyContent: 'flex-end',
              gap: 14,
              padding: 14,
              borderBottomWidth: 1,
              borderColor: colors.grayD,
            }}
          >
            <Tap label="초기화">
              <Pic name="ic_black_reset" />
            </Tap>
            <Tap label="필터">
              <Pic name="ic_filter" />
            </Tap>
          </Box>
          <Box style={{ padding: 14, borderBottomWidth: 1, borderColor: colors.grayD }}>
            <Words>
              검색조건 <Words look="bold">[햇살마트]</Words>
            </Words>
          </Box>
        </>
      }
      bottom={
        <>
          <Tap
            row
            look="asCenter"
            style={{
              gap: 6,
              marginVertical: 10,
              paddingVertical: 8,
              paddingHorizontal: 16,
              borderWidth: 1,
              borderColor: colors.main,
              borderRadius: 20,
              backgroundColor: '#e4eaff',
              boxShadow: '0 2px 6px rgba(0,0,0,.16)',
            }}
          >
            <Pic name="ic_map_view" />
            <Words look="h4">지도 보기</Words>
          </Tap>
          <Box look={['bgGrayF', 'pV10']}>
            <Box look={['bgWhite', 'mH20']}>
              <Place name={flat} address={twice} badge="사전접수가능" />
            </Box>
            <PageDots long style={{ marginTop: 10 }} />
          </Box>
        </>
      }
    >
      <Place name="햇살마트 옐루점" address={once} badge="사전접수가능" lined />
      <Place name={flat} address={twice} lined />
      <Place name={flat} address={once} badge="예약가능" lined />
    </FinderPage>
  );
}
