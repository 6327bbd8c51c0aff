import { askQuestion } from '@/components/overlays/questions';
import Spinner from '@/components/overlays/Spinner';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { hasAnyUnsavedInput } from '@/navigation/unsavedInput';
import { useAppDispatch } from '@/store/hooks';
import { logout } from '@/store/user';

const SPINNER_DURATION = 1500;

/** Signs the member out, which leads to the home tab. */
export function useSignOut() {
  const dispatch = useAppDispatch();
  return useGuardedPress(async () => {
    const question = '로그아웃하면 작성 중인 내용이 사라집니다.';
    if (hasAnyUnsavedInput() && !(await askQuestion(question, { yes: '로그아웃' }))) return;
    Spinner.show();
    setTimeout(Spinner.hide, SPINNER_DURATION);
    await dispatch(logout());
  });
}
