import { useState } from 'react';

import { requestSnsJoin } from '@/api/auth';
import { screenMessageOf } from '@/api/message';
import { emit } from '@/base/eventBus';
import Button from '@/components/controls/Button';
import { FormPage } from '@/components/forms/FormPage';
import { showBottomNotice } from '@/components/overlays/questions';
import { useNavigation, useParams } from '@/navigation/navigation';

import Terms, { termsAnswers, termsFault, type CheckedTerms } from './Terms';

/** Asks for consent to the terms: as a step of joining with a provider's account or, with `onlyTermsUpdate`, alone. */
export default function TermsUpdate() {
  const navigation = useNavigation();
  const { onlyTermsUpdate = false, joinType = '', mberNo = 0, onComplete } = useParams<'TermsUpdate'>();
  const [terms, setTerms] = useState<CheckedTerms[]>([]);

  const goOn = async () => {
    const fault = termsFault(terms);
    if (fault) return showBottomNotice(fault);
    if (!onlyTermsUpdate) return navigation.navigate('JoinSns', { termsList: terms, joinType, mberNo });
    try {
      await requestSnsJoin({
        mberNcnm: '',
        moblphonNo: '',
        recomendrCode: '',
        snsMberTy: joinType,
        mberNo,
        stplatSvoList: termsAnswers(terms),
      });
    } catch (failure) {
      return showBottomNotice(screenMessageOf(failure, '약관정보 수정을 실패하였습니다. 관리자에게 문의하세요'));
    }
    if (onComplete) emit(onComplete, true);
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <FormPage title="약관동의" footer={<Button label="다음" onPress={() => void goOn()} isBottom />}>
      <Terms onPressTerms={setTerms} />
    </FormPage>
  );
}
