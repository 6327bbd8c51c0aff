/*
 * Asks for the ID and a phone check before a password can be reset. An empty box of height 16
 * separates the two parts.
 */
import { Page, Spacer } from '../kit/Page';
import { Box, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Field } from '../kit/fields';
import { PhoneCertification } from '../kit/joining';

export default function JoinMember08() {
  return (
    <Page padded>
      <Words look="tit">비밀번호 찾기</Words>
      <Field label="아이디" required placeholder="입력하세요" />
      <Box style={{ height: 16 }} />
      <PhoneCertification />
      <Spacer />
      <FullButton label="비밀번호 찾기" />
    </Page>
  );
}
