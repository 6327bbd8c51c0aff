/*
 * Lays out the first step of four for choosing a class place: heading, season and class code, two
 * choice fields and the search buttons. The page keeps no state and passes no handlers.
 */
import { Page, Spacer } from '../kit/Page';
import { Box, Words } from '../kit/basics';
import { StepHead } from '../kit/booking';
import { FullButton } from '../kit/buttons';
import { Choice } from '../kit/register';

/**
 * Both looks of the search button are stacked, the disable kind first, because no state picks
 * between them.
 */
export default function MyYelu16() {
  return (
    <Page padded>
      <StepHead title="장소 선택" step={1} of={4} />
      <Box row style={{ gap: 8, marginBottom: 20 }}>
        <Words look="h2">2021년 겨울학기</Words>
        <Words look={['font12', 'textGray8']}>{'수업코드 : 401036\u200b'}</Words>
      </Box>
      <Words look="h2n" style={{ marginBottom: 24 }}>
        수강중인 수업 센터를 검색해주세요.
      </Words>
      <Choice label="지역 선택" />
      <Choice label="시/구 선택" />
      <Spacer />
      <FullButton kind="disable" label="검색" style={{ marginBottom: 10 }} />
      <FullButton label="검색" />
    </Page>
  );
}
