import { requestSnsJoin } from '@/api/auth';
import Button from '@/components/controls/Button';
import { FormPage } from '@/components/forms/FormPage';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { useParams } from '@/navigation/navigation';

import { CertifiedType } from './CertifiedPhone';
import { NicknameField, OtherFields, PhoneField } from './JoinFields';
import { termsAnswers } from './Terms';
import { useJoinForm } from './useJoinForm';

/** Asks for what is still missing to join with an account of Kakao, Naver or Apple. */
export default function JoinSns() {
  const { termsList = [], joinType = '', mberNo = 0 } = useParams<'JoinSns'>();
  const form = useJoinForm();
  const { page } = form;

  const submit = useGuardedPress(() =>
    form.submit([...form.checks.phone, ...form.checks.nickname, ...form.checks.rest], () =>
      requestSnsJoin({
        mberNcnm: form.nickname.value,
        moblphonNo: form.phone.moblphonNo,
        recomendrCode: form.recomendrCode,
        snsMberTy: joinType,
        mberNo,
        brthdy: form.brthdy,
        intrstSvoList: form.codes.map(({ codeId }) => ({
          intrstCd: codeId,
          intrsagreeAttAt: form.isPicked(codeId) ? 'Y' : 'N',
        })),
        stplatSvoList: termsAnswers(termsList),
      }),
    ),
  );

  return (
    <FormPage ref={page} title="정보입력" footer={<Button label="완료" onPress={submit} isBottom />}>
      <PhoneField form={form} certifiedType={CertifiedType.sns} onSignIn={form.signInInstead} />
      <NicknameField form={form} />
      <OtherFields form={form} />
    </FormPage>
  );
}
