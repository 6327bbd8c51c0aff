/** An address chosen on the postcode page. */
export const PostCodeModalConfirmEvent = 'PostCodeModalConfirmEvent';

/** One of the saved addresses, chosen for the screen that asked. */
export const AddressManagementSelectedEvent = 'AddressManagementSelectedEvent';

/** The saved addresses have changed. */
export const AddressAddFinished = 'AddressAddFinished';

/** Show this place on the map. */
export const FOCUSING_ADDRESS_EVENT = 'FOCUSING_ADDRESS_EVENT';

/** Where the middle of the map is now, and the place whose pin was pressed. */
export const MAPVIEW_MOVE_FINISHED_EVENT = 'MAPVIEW_MOVE_FINISHED_EVENT';
export const MAPVIEW_MAP_PRESS_EVENT = 'MAPVIEW_MAP_PRESS_EVENT';
