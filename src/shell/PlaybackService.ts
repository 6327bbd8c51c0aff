import { emit } from '@/base/eventBus';
import type { RemoteControl } from '@/platform/playback';

const events = { pause: 'remotePause', play: 'remotePlay', next: 'remoteNext', previous: 'remotePrev' } as const;

/** Passes the controls of the lock screen on to the video player. */
export const PlaybackService = (control: RemoteControl) => emit(events[control], true);
