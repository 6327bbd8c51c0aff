import type { ClassPlaceRecord } from '@/api/classes';
import type { AddressRecord } from '@/api/types';
import type { EventName } from '@/base/eventBus';

/** The address that the address finder was left with. */
export const FindYeluSubmitEvent: EventName<[AddressRecord]> = 'FindYeluSubmitEvent';

export type MapPosition = { latitude: number; longitude: number };

export type ShownPlace = ClassPlaceRecord & MapPosition;

/** Show this place on the map. */
export const FOCUSING_ADDRESS_EVENT: EventName<[place?: ShownPlace]> = 'FOCUSING_ADDRESS_EVENT';

/** Where the middle of the map is now, and the place whose pin was pressed; false for a press beside the pins. */
export const MAPVIEW_MOVE_FINISHED_EVENT: EventName<[MapPosition]> = 'MAPVIEW_MOVE_FINISHED_EVENT';
export const MAPVIEW_MAP_PRESS_EVENT: EventName<[(ClassPlaceRecord | false)?]> = 'MAPVIEW_MAP_PRESS_EVENT';
