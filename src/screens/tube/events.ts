import type { EventName } from '@/base/eventBus';

/** A parent has entered the three digits: the viewing limit is lifted. */
export const TubeParentLockRelease: EventName<[true]> = 'TubeParentLockRelease';
