/*
 * Presents the first of three booking steps: lesson count, date and visiting time for a teacher.
 * The time grid is data-driven: nested arrays give the half of the day, its rows and the slots in
 * them, and SlotButton turns a slot's state into colours.
 */
import { colors } from '@/components/look/theme';

import { Gap, DisabledButtonArea } from '../kit/bars';
import { Box, Tap, Words } from '../kit/basics';
import { HomeTeacher, StepHead } from '../kit/booking';
import { Dropdown } from '../kit/fields';
import { Block, Page } from '../kit/Page';

/**
 * A missing state means the time is free but not picked.
 */
type Slot = [time: string, state?: 'off' | 'on'];
/**
 * One shared tuple placed five times in the grid, so a time can't identify a slot and the grid
 * keys slots by position.
 */
const open: Slot = ['10 : 00'];
/**
 * undefined holds a column open: the morning row has two times, and its third cell becomes an
 * empty flex box, so the buttons keep the width they have in the full afternoon rows.
 */
const slots: [string, (Slot | undefined)[][]][] = [
  ['오전', [[open, ['11 : 00', 'off'], undefined]]],
  [
    '오후',
    [
      [open, ['11 : 00', 'off'], open],
      [['03 : 00', 'off'], ['04 : 00', 'on'], ['05 : 00']],
      [open, ['11 : 00'], open],
    ],
  ],
];

/**
 * off greys the background and text, on colours the border and text, and no state gives a white
 * button with a grayD border. In that last case the text's look list contains false, so Words has
 * to accept false there.
 */
const SlotButton = ({ slot: [time, state] }: { slot: Slot }) => (
  <Tap
    look={['center', state === 'off' ? 'bgGrayE' : 'bgWhite']}
    style={{
      flex: 1,
      height: 44,
      borderWidth: 1,
      borderRadius: 6,
      borderColor: state === 'on' ? colors.main : colors.grayD,
    }}
  >
    <Words look={['h2n', state === 'off' ? 'textGrayA' : state === 'on' && 'textMain']}>{time}</Words>
  </Tap>
);

/**
 * Indexes are sound keys for rows and cells because the grid is constant; the halves are keyed by
 * their heading, which must be unique.
 */
export default function YeluFind06_1() {
  return (
    <Page background={colors.grayF}>
      <Block first>
        <StepHead title="예약날짜 선택" step={1} of={3} />
        <HomeTeacher play />
        <Words look="h2n" style={{ marginTop: 30, marginBottom: 12 }}>
          수업횟수를 선택해주세요
        </Words>
        <Dropdown text="1회" look="h2n" />
        <Words look="h2n" style={{ marginTop: 30, marginBottom: 12 }}>
          수업날짜를 선택해주세요
        </Words>
        <Words>달력영역</Words>
        <Words look={['h2n', 'mT30']}>선생님이 방문할 시간을 선택해주세요</Words>
        {slots.map(([half, rows]) => (
          <Box key={half} style={{ gap: 8, marginTop: 16 }}>
            <Words look={['h2n', 'textGray8']}>{half}</Words>
            {rows.map((row, line) => (
              <Box key={line} row style={{ gap: 8 }}>
                {row.map((slot, place) =>
                  slot ? <SlotButton key={place} slot={slot} /> : <Box key={place} look="flex1" />,
                )}
              </Box>
            ))}
          </Box>
        ))}
      </Block>
      <Gap />
      <DisabledButtonArea label="선택하기" />
    </Page>
  );
}
