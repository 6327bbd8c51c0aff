export type RemoteControl = 'pause' | 'play' | 'next' | 'previous';

/**
 * Reports the controls on the lock screen and on head sets.
 * On phones the video player's own notification answers pause and play itself, and offers no other control.
 */
export const watchRemoteControls = (_listener: (control: RemoteControl) => void) => undefined;
