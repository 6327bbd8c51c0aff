import type { EventName } from '@/base/eventBus';

/** A parent has entered the three digits, which removes the viewing limit. */
export const TubeParentLockRelease: EventName<[true]> = 'TubeParentLockRelease';
