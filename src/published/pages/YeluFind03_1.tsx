/*
 * Renders a filter sheet with two groups of options, by venue kind and by booking availability,
 * above a cancel and apply pair. Both groups go through Options, which looks up each label in one
 * shared selection list.
 */
import { Sheet } from '../kit/Sheet';
import { Box, Words } from '../kit/basics';
import { ButtonPair } from '../kit/buttons';
import { Option, ResetButton } from '../kit/finder';

const kinds = [['전체'], ['문화센터', '어린이집/유치원'], ['학원/체육관', '아파트/센터'], ['호텔/리조트', '기타']];
/**
 * Matching is by exact label text across both groups, so a label must be unique in the whole sheet
 * and be spelt the same here as in its row.
 */
const chosen = ['전체', '어린이집/유치원', '학원/체육관', '기타', '예약가능'];

/**
 * The first label of a row is its key, so rows must be non-empty and start differently.
 */
const Options = ({ rows }: { rows: string[][] }) => (
  <Box style={{ gap: 10, marginTop: 12, marginBottom: 24 }}>
    {rows.map((row) => (
      <Box key={row[0]} row style={{ gap: 10 }}>
        {row.map((label) => (
          <Option key={label} label={label} on={chosen.includes(label)} />
        ))}
      </Box>
    ))}
  </Box>
);

export default function YeluFind03_1() {
  return (
    <Sheet style={{ paddingBottom: 6 }} buttons={<ButtonPair labels={['취소', '적용']} />}>
      <ResetButton />
      <Words look="h2">수업장소</Words>
      <Options rows={kinds} />
      <Words look="h2">예약/사전접수 가능 장소</Words>
      <Options rows={[['예약가능', '사전접수가능']]} />
    </Sheet>
  );
}
