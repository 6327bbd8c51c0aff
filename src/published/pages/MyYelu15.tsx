/*
 * Renders the first of four steps, in which a registration number is entered: step head,
 * instruction, empty entry field, lost-number element and next button, with a spacer before the
 * button.
 */
import { Page, Spacer } from '../kit/Page';
import { Words } from '../kit/basics';
import { StepHead } from '../kit/booking';
import { FullButton } from '../kit/buttons';
import { Entry } from '../kit/fields';
import { LostNumber } from '../kit/register';

export default function MyYelu15() {
  return (
    <Page padded>
      <StepHead title="번호 입력" step={1} of={4} />
      <Words look={['small', 'mB20']}>
        {'옐루옐루 선생님께서 나누어주신 앱 사용설명서에\u200b 부착된\n나만의 등록번호를 입력해 주세요.\u200b'}
      </Words>
      <Entry placeholder="" />
      <LostNumber />
      <Spacer />
      <FullButton label="다음" />
    </Page>
  );
}
