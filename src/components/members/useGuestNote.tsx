import { createContext, use } from 'react';

import { ErrorContent } from '@/components/loading/ErrorContent';
import { useAppSelector } from '@/store/hooks';

import { signInSheet } from './signInSheet';

/** Whether a page shows only what belongs to a member. */
export const IsForMembers = createContext(false);

/** What such a page says to a guest who has gone back from the sign-in, in place of waiting for her data. */
export function useGuestNote(isPart?: boolean) {
  const isForMembers = use(IsForMembers);
  const isGuest = useAppSelector(({ user }) => user.finishAutoLogin && !user.isLogin && !user.isRestoring);
  if (!isForMembers || !isGuest) return undefined;
  return (
    <ErrorContent
      isPart={isPart}
      message="로그인 후 이용해주세요."
      label="로그인"
      onTryAgain={() => signInSheet.onSelected?.(null)}
    />
  );
}
