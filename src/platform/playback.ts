export type RemoteControl = 'pause' | 'play' | 'next' | 'previous';

/**
 * Reports presses of the media buttons on the lock screen and on headsets.
 * On phones the video player's own notification answers them itself, and has none for the next or the previous video.
 */
export const watchRemoteControls = (_listener: (control: RemoteControl) => void) => undefined;
