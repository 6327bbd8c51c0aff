import type { AddressRecord } from '@/api/types';
import type { EventName } from '@/base/eventBus';

/** One of the saved addresses, chosen for the screen that asked. */
export const AddressManagementSelectedEvent: EventName<[AddressRecord]> = 'AddressManagementSelectedEvent';
