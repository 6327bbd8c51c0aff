/*
 * Lists classes as rows with photo, programme badge, title and schedule, below a button for quick
 * class search. Both rows carry the same text and differ just in their picture.
 */
import { colors } from '@/components/look/theme';

import { Box, Pic, Tap, Words } from '../kit/basics';
import { Photo } from '../kit/cards';
import { Flag } from '../kit/labels';
import { Page } from '../kit/Page';

/**
 * The picture name is both key and photo, so it must be unique. The const assertion keeps the
 * names literal, where a plain array would widen them to string.
 */
export default function YeluMall11() {
  return (
    <Page padded>
      <Tap row look="btn54" style={{ gap: 8, borderWidth: 1, borderColor: colors.grayD }}>
        <Words look="h2n">빠른 수업 찾기</Words>
        <Pic name="icon_arrow_back" />
      </Tap>
      {(['logo', 'sample04'] as const).map((picture) => (
        <Box
          key={picture}
          row
          style={{ gap: 16, paddingVertical: 20, borderBottomWidth: 1, borderColor: colors.grayD }}
        >
          <Photo size={75} name={picture} />
          <Box style={{ flex: 1, gap: 6 }}>
            <Flag>옐루챔프</Flag>
            <Words>놀이체육 첫걸음(20~24개월)</Words>
            <Box row style={{ alignItems: 'flex-start', gap: 10 }}>
              <Words look={['font12', 'textGray8']}>일시</Words>
              <Words look="small">{'2022.03.05 ~ 2022.05.28\n토요일, 10:00 ~ 11:00'}</Words>
            </Box>
          </Box>
        </Box>
      ))}
    </Page>
  );
}
