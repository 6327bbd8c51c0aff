import { replaceEqualDeep, useMutation, useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

import { savedAddresses } from '@/api/mypage';
import type { AddressRecord } from '@/api/types';
import { emit, useEventEmitter, useResultEvent } from '@/base/eventBus';
import { YesNo } from '@/base/utils';
import { useAppSelector } from '@/store/hooks';

import { FindYeluSubmitEvent, FOCUSING_ADDRESS_EVENT, type ShownPlace } from './events';
import { getAddress, type Spot } from './localSearch';
import { addressOfPlace, toStandard, type StandardAddress } from './standardAddress';

/**
 * The address that the map is shown around. It begins with the member's representative one, for a guest with where the
 * phone is; then it follows whatever the parent does last, also on screens that cover the map. `asked` is the place that
 * the map was first opened for.
 */
export function useStandardAddress(isReady: boolean, asked?: ShownPlace) {
  const { isLogin, isRestoring } = useAppSelector((state) => state.user);
  const { data: saved, isLoading } = useQuery({ ...savedAddresses, enabled: isLogin });
  const [address, setAddress] = useState<StandardAddress>();
  /** How often the parent has chosen one: what was looked up before that comes too late. */
  const choices = useRef(0);
  const choose = (chosen: StandardAddress) => {
    choices.current += 1;
    setAddress(chosen);
  };

  /** Of several look-ups under way the last to answer counts. One that fails changes nothing. */
  const { mutate: lookUp, isPending } = useMutation({
    mutationFn: (position: Spot | undefined) => getAddress(position),
    onMutate: () => choices.current,
    onSuccess: (found, _, choicesBefore) => {
      if (choices.current === choicesBefore) setAddress(toStandard(found));
    },
    networkMode: 'always',
  });

  const [wasMember, setWasMember] = useState(isLogin);
  if (wasMember !== isLogin) {
    setWasMember(isLogin);
    if (!isLogin) setAddress(undefined); // a member's home is nobody else's business
  }
  const list = isReady ? saved : undefined;
  const representative = list?.find(({ reprsntAt }) => YesNo(reprsntAt));
  const [seen, setSeen] = useState<AddressRecord[]>();
  if (list !== seen) {
    setSeen(list);
    if (representative) setAddress(toStandard(representative));
  }
  // Right after the start a member isn't known yet, and must not be taken for a guest.
  const isGuest = isReady && !isLogin && !isRestoring;
  const isUndecided = Boolean(list?.length) && !representative;
  useEffect(() => {
    if (isGuest || isUndecided) lookUp(undefined);
  }, [isGuest, isUndecided, lookUp]);

  useEventEmitter(FindYeluSubmitEvent, (chosen) => choose(toStandard(chosen)));
  /** A place that can only be shown once the map is there, and after what the map begins with. */
  const awaited = useRef(asked);
  useEventEmitter(FOCUSING_ADDRESS_EVENT, (place) => {
    if (!isReady) awaited.current = place;
    else if (place) choose(addressOfPlace(place));
  });
  const hasBegun = isReady && !isRestoring && !isLoading;
  useEffect(() => {
    if (!hasBegun || !awaited.current) return;
    emit(FOCUSING_ADDRESS_EVENT, awaited.current);
    awaited.current = undefined;
  }, [hasBegun]);
  /** For a list that is opened from here. It hands the address back that it got, and that must not move the map. */
  const fromList = useResultEvent((taken: AddressRecord) =>
    setAddress((now) => replaceEqualDeep(now, toStandard(taken))),
  );

  return { address, lookUp, fromList, isLookingUp: isPending || isRestoring || isLoading };
}
