/*
 * Lists the teachers and times of one term as cards. Term draws a card in a full or reduced form
 * from a single flag, and the screen shows one of each under the term's heading.
 */
import { colors } from '@/components/look/theme';

import { Pic, HorizontalLine, Tap, Words } from '../kit/basics';
import { Teacher } from '../kit/booking';
import { Card } from '../kit/cards';
import { Page } from '../kit/Page';
import { ValueRow } from '../kit/values';

/**
 * full switches three things at once: the play and subjects props of Teacher and the curriculum
 * button. Left out, it is undefined, so the button expression renders nothing.
 */
const Term = ({ full }: { full?: boolean }) => (
  <Card flat style={{ marginTop: 20 }}>
    <Teacher play={full} subjects={full} />
    <HorizontalLine style={{ marginVertical: 14 }} />
    <ValueRow label="수업일정">2022.03.05 ~ 2022.05.28</ValueRow>
    <ValueRow label="수업시간">토요일, 10:00 ~ 11:00</ValueRow>
    {full && (
      <Tap
        row
        look="center"
        style={{ gap: 8, height: 48, marginTop: 14, borderWidth: 1, borderColor: colors.black, borderRadius: 6 }}
      >
        <Words look="h2n">커리큘럼 확인</Words>
        <Pic name="icon_arrow_back" />
      </Tap>
    )}
  </Card>
);

export default function YeluFind08_1() {
  return (
    <Page padded>
      <Words look={['h1', 'thin', 'textGray8']}>옐루챔프</Words>
      <Words style={{ marginVertical: 10, fontSize: 24 }}>2022년도 봄학기</Words>
      <Words look="small">* 옐루챔프(문화센터) 수업은 문화센터에서 신청이 가능합니다.</Words>
      <Term full />
      <Term />
    </Page>
  );
}
