/*
 * Lays out the search filter for classes as a sheet: weekday, date range, time range and class
 * name, with the search button handed to the sheet separately from the fields. Range draws both
 * the date and the time row, and what is selected is fixed in the markup.
 */
import { colors } from '@/components/look/theme';

import { Box, Tap, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Dropdown, Entry } from '../kit/fields';
import { Option, ResetButton } from '../kit/finder';
import { Sheet } from '../kit/Sheet';

/**
 * Two rows of four, so the options line up in columns. Row keys come from the first label and
 * option keys from the label itself, so labels must stay unique.
 */
const days = [
  ['전체', '월', '화', '수'],
  ['목', '금', '토', '일'],
];
/**
 * Draws a from and to pair, both showing the same value. With options, a list hangs under the left
 * field, positioned absolutely 54 down so that it takes no space; zIndex 1 lifts the row so the
 * list can cover what follows.
 */
const Range = ({ value, options }: { value: string; options?: readonly string[] }) => (
  <Box row style={{ zIndex: options ? 1 : 0, gap: 8, marginTop: 10, marginBottom: 20 }}>
    <Box look="flex1">
      <Dropdown text={value} look="h2n" style={{ paddingHorizontal: 12 }} />
      {options && (
        <Box style={{ position: 'absolute', top: 54, left: 0, right: 0 }}>
          {options.map((option) => (
            <Tap
              key={option}
              look={['h54Box', 'bgGrayF', 'center']}
              style={{ borderWidth: 1, borderTopWidth: 0, borderColor: colors.grayD }}
            >
              <Words look={['h2n', 'textBlack']}>{option}</Words>
            </Tap>
          ))}
        </Box>
      )}
    </Box>
    <Words>~</Words>
    <Box look="flex1">
      <Dropdown text={value} look="h2n" style={{ paddingHorizontal: 12 }} />
    </Box>
  </Box>
);

export default function YeluFind11_1() {
  return (
    <Sheet style={{ paddingBottom: 20 }} buttons={<FullButton label="검색하기" />}>
      <ResetButton />
      <Words look="h2">요일</Words>
      <Box style={{ gap: 8, marginTop: 10, marginBottom: 20 }}>
        {days.map((row) => (
          <Box key={row[0]} row style={{ gap: 8 }}>
            {row.map((day) => (
              <Option key={day} label={day} on={['월', '금'].includes(day)} />
            ))}
          </Box>
        ))}
      </Box>
      <Words look="h2">수업 날짜</Words>
      <Range value="2022.03.01" />
      <Words look="h2">수업 시간</Words>
      <Range value="08:00" options={['08:00', '09:00']} />
      <Words look="h2">수업명</Words>
      <Entry placeholder="수업명을 입력하세요" style={{ marginTop: 10 }} />
    </Sheet>
  );
}
