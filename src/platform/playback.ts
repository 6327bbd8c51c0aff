export type RemoteControl = 'pause' | 'play' | 'next' | 'previous';

/**
 * Reports presses of the media buttons on the lock screen and on headsets.
 * On phones the video player's own notification answers pause and play itself, and offers no other control.
 */
export const watchRemoteControls = (_listener: (control: RemoteControl) => void) => undefined;
