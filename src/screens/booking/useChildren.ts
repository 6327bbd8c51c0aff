import { useQuery } from '@tanstack/react-query';

import { savedChildren } from '@/api/mypage';
import { useEventEmitter } from '@/base/eventBus';
import { ChildrenRegisterNModifyFinished } from '@/components/children/events';
import { useAppSelector } from '@/store/hooks';

/** The member's children; loaded again whenever one was registered or changed. */
export function useChildren() {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const query = useQuery({ ...savedChildren, enabled: isLogin });
  const { refetch } = query;
  useEventEmitter(ChildrenRegisterNModifyFinished, () => void refetch());
  return query;
}
