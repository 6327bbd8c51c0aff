import type { EventName } from '@/base/eventBus';

/** Told to every screen when a member has signed in with an id. */
export const LoginFinished: EventName<[boolean]> = 'LoginFinished';
