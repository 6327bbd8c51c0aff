import { requestChangeNickName, requestDuplicateCheckNickName } from '@/api/auth';
import { rules, validation } from '@/base/validation';
import Button from '@/components/controls/Button';
import { FormPage } from '@/components/forms/FormPage';
import { showFailure } from '@/components/overlays/questions';
import { whileBusy } from '@/components/overlays/whileBusy';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { useGoBack } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/user';

import CustomTextInput from './CustomTextInput';
import { messageProps } from './fieldMessage';
import { useAvailability } from './useAvailability';

/** Changes the member's nickname to one that nobody else has. */
export default function ChangeNickName() {
  const current = useAppSelector(getUserInfo).mberNcnm;
  const goBack = useGoBack();
  const nickname = useAvailability({
    request: (mberNcnm) => requestDuplicateCheckNickName({ mberNcnm }),
    fault: (typed) => {
      if (typed === current) return '사용중인 닉네임과 동일한 닉네임입니다.';
      return validation(typed, rules.nickName) && '특수문자는 사용할 수 없습니다.';
    },
    freeMessage: '사용 가능한 닉네임입니다.',
    takenMessage: '이미 사용중인 닉네임입니다.',
  });

  const save = useGuardedPress(async () => {
    try {
      await whileBusy(requestChangeNickName({ mberNcnm: nickname.value }));
    } catch (failure) {
      return showFailure(failure); // the form stays open with the typed nickname, for another try
    }
    goBack();
  });

  return (
    <FormPage footer={<Button label="확인" disabled={!nickname.isFree} onPress={save} isBottom />}>
      <CustomTextInput
        label="닉네임"
        inputPlaceholder="닉네임 입력"
        maxLength={20}
        onChange={nickname.change}
        buttonLabel="중복 확인"
        buttonActive={nickname.value !== ''}
        buttonPress={nickname.check}
        defaultBottomLabel="최대 20자까지 허용, 특수문자 불가"
        {...messageProps(nickname.message)}
      />
    </FormPage>
  );
}
