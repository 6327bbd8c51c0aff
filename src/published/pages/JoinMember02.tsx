/*
 * Lays out the full sign-up form in one column, from the ID to the terms. The password, phone,
 * referral and terms parts are shared with other sign-up pages, so a change to one of them shows
 * there too.
 */
import { Page } from '../kit/Page';
import { Box, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Field } from '../kit/fields';
import { AllTerms, NewPassword, PhoneCertification, ReferralCode } from '../kit/joining';

export default function JoinMember02() {
  return (
    <Page padded>
      <Words look="tit">회원가입</Words>
      <Field label="아이디" required placeholder="입력하세요" note="사용 가능한 특수문자는 ( _ / - / .) 입니다." />
      <NewPassword />
      <Field label="닉네임" required placeholder="닉네임 입력" note="최대 20자까지 허용" />
      <PhoneCertification />
      <ReferralCode />
      <AllTerms arrows />
      <Box style={{ marginTop: 60 }}>
        <FullButton label="다음" />
      </Box>
    </Page>
  );
}
