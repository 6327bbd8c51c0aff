import { useEffect, useEffectEvent, type ComponentProps, type ReactElement } from 'react';

import { stack } from '@/components/loading/stack';
import { IsForMembers } from '@/components/members/useGuestNote';
import { useCheckLogin } from '@/components/members/useCheckLogin';
import { entryOf } from '@/navigation/table';
import { useAppSelector } from '@/store/hooks';

/** Asks a guest to sign in, as soon as it is known that she is one. */
function ForMembers({ children }: { children: ReactElement }) {
  const { asMember } = useCheckLogin();
  const isKnown = useAppSelector((state) => state.user.finishAutoLogin);
  const ask = useEffectEvent(() => void asMember(() => undefined));
  useEffect(() => {
    if (isKnown) ask();
  }, [isKnown]);
  return <IsForMembers value>{children}</IsForMembers>;
}

/** Around every screen that opens over the tabs: the table of routes says which of them ask a guest to sign in. */
export function membersLayout(props: ComponentProps<typeof stack.screenLayout>) {
  const { members, asksGuests } = entryOf(props.route.name) ?? {};
  const asks = members === true || asksGuests;
  return stack.screenLayout(asks ? { ...props, children: <ForMembers>{props.children}</ForMembers> } : props);
}
