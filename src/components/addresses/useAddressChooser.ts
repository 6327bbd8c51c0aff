import type { AddressRecord } from '@/api/types';
import { ViewMode } from '@/base/constants';
import { useResultEvent } from '@/base/eventBus';
import { useNavigation } from '@/navigation/navigation';

/** Opens the saved addresses, where the parent chooses one; the given address is marked as chosen so far. */
export function useAddressChooser(choose: (address: AddressRecord) => void) {
  const navigation = useNavigation();
  const onChosen = useResultEvent(choose);
  return (selectedAddress: AddressRecord | undefined) =>
    navigation.navigate('AddressManagement', { mode: ViewMode.SELECT, selectedAddress, onChosen });
}
