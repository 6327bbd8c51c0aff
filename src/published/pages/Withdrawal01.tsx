/*
 * Asks for the password as the first page of leaving the membership. The page holds no state and
 * gives the button no handler.
 */
import { Page, Spacer } from '../kit/Page';
import { Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Entry, Label } from '../kit/fields';

export default function Withdrawal01() {
  return (
    <Page padded>
      <Words look={['font20', 'bold']} style={{ marginBottom: 24 }}>
        회원 탈퇴 확인
      </Words>
      <Label>비밀번호</Label>
      <Entry password />
      <Spacer />
      <FullButton label="확인" />
    </Page>
  );
}
