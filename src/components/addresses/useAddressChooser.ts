import type { AddressRecord } from '@/api/types';
import { ViewMode } from '@/base/constants';
import { useResultEvent } from '@/base/eventBus';
import { useNavigation } from '@/navigation/navigation';

/** Opens the saved addresses, for one of them to be chosen; the one that is chosen so far is marked. */
export function useAddressChooser(choose: (address: AddressRecord) => void) {
  const navigation = useNavigation();
  const onChosen = useResultEvent(choose);
  return (selectedAddress: AddressRecord | undefined) =>
    navigation.navigate('AddressManagement', { mode: ViewMode.SELECT, selectedAddress, onChosen });
}
