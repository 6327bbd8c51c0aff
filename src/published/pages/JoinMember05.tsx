/*
 * Collects the phone number, nickname and referral code. The button goes in through the page's
 * `bottom`, apart from the fields, and the nickname isn't marked as required here, unlike in
 * JoinMember02.
 */
import { Page } from '../kit/Page';
import { ButtonArea } from '../kit/bars';
import { Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Field } from '../kit/fields';
import { PhoneCertification, ReferralCode } from '../kit/joining';

export default function JoinMember05() {
  return (
    <Page
      padded
      bottom={
        <ButtonArea>
          <FullButton label="완료" />
        </ButtonArea>
      }
    >
      <Words look="tit">정보입력</Words>
      <PhoneCertification />
      <Field label="닉네임" placeholder="닉네임 입력" note="최대 20자까지 허용" />
      <ReferralCode />
    </Page>
  );
}
