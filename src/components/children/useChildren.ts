import { useQuery } from '@tanstack/react-query';

import { savedChildren } from '@/api/mypage';
import { useEventEmitter } from '@/base/eventBus';

import { ChildrenRegisterNModifyFinished } from './events';

/** The member's children; loaded again whenever one was registered or changed. */
export function useChildren() {
  const query = useQuery(savedChildren);
  const { refetch } = query;
  useEventEmitter(ChildrenRegisterNModifyFinished, () => void refetch());
  return query;
}
