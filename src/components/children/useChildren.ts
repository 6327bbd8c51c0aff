import { useQuery } from '@tanstack/react-query';

import { savedChildren } from '@/api/mypage';
import { useEventEmitter } from '@/base/eventBus';
import { useAppSelector } from '@/store/hooks';

import { ChildrenRegisterNModifyFinished } from './events';

/** The member's children; loaded again whenever one was registered or changed. */
export function useChildren() {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const query = useQuery({ ...savedChildren, enabled: isLogin });
  const { refetch } = query;
  useEventEmitter(ChildrenRegisterNModifyFinished, () => void refetch());
  return query;
}
