/*
 * Finds a forgotten ID by phone, with the same `PhoneCertification` block that the sign-up forms
 * use.
 */
import { Page, Spacer } from '../kit/Page';
import { Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { PhoneCertification } from '../kit/joining';

export default function JoinMember06() {
  return (
    <Page padded>
      <Words look="tit">아이디 찾기</Words>
      <PhoneCertification />
      <Spacer />
      <FullButton label="아이디 찾기" />
    </Page>
  );
}
