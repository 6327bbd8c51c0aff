/*
 * Shows two curriculum rows, each with a photo, week and title, that differ just in the sign at
 * the right edge.
 */
import { colors } from '@/components/look/theme';

import { Box, PlusSign, Tap, Words } from '../kit/basics';
import { Photo } from '../kit/cards';
import { Page } from '../kit/Page';

/**
 * The array supplies the two states, false first and then true, which sets minus. The key is
 * converted with String because a boolean isn't a valid React key type.
 */
export default function YeluFind08_2() {
  return (
    <Page padded>
      {[false, true].map((open) => (
        <Tap
          key={String(open)}
          row
          style={{ gap: 14, paddingVertical: 16, borderBottomWidth: 1, borderColor: colors.grayD }}
        >
          <Photo />
          <Box style={{ flex: 1, gap: 4 }}>
            <Words look={['font12', 'textGray8']}>3주차 커리큘럼</Words>
            <Words look="h2n">옐루와 함께 우주여행</Words>
          </Box>
          <PlusSign minus={open} size={14} thickness={1} />
        </Tap>
      ))}
    </Page>
  );
}
