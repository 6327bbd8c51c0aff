/*
 * Takes the new password through the same `NewPassword` block as the sign-up form in JoinMember02.
 */
import { Page, Spacer } from '../kit/Page';
import { Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { NewPassword } from '../kit/joining';

export default function JoinMember09() {
  return (
    <Page padded>
      <Words look="tit">비밀번호 재설정</Words>
      <NewPassword />
      <Spacer />
      <FullButton label="완료" />
    </Page>
  );
}
