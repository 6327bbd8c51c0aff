/*
 * Lays out step three of four, where a weekday and a time are picked for a centre. The centre's
 * name is written here, while its address is the shared centreAddress.
 */
import { Page } from '../kit/Page';
import { Words } from '../kit/basics';
import { StepHead } from '../kit/booking';
import { BackNext, centreAddress, Choice } from '../kit/register';

/**
 * The title string ends in a zero-width space, so comparing it with the plain text would fail.
 */
export default function MyYelu17() {
  return (
    <Page padded bottom={<BackNext />}>
      <StepHead title={'요일 / 시간 선택\u200b'} step={3} of={4} />
      <Words look="h2">햇살백화점 옐루점</Words>
      <Words look={['font12', 'textGray8']} style={{ marginTop: 6, marginBottom: 20 }}>
        {centreAddress}
      </Words>
      <Words look="h2n" style={{ marginBottom: 24 }}>
        수강중인 수업 센터를 검색해주세요.
      </Words>
      <Choice label="요일 선택" />
      <Choice label="시간 선택" />
    </Page>
  );
}
