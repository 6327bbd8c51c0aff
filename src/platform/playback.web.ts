import { browser } from './browser.web';

export type RemoteControl = 'pause' | 'play' | 'next' | 'previous';

const actions = { pause: 'pause', play: 'play', next: 'nexttrack', previous: 'previoustrack' } as const;

/** Reports the controls on the lock screen and on head sets. */
export function watchRemoteControls(listener: (control: RemoteControl) => void) {
  const session = browser.navigator?.mediaSession;
  for (const control of Object.keys(actions) as RemoteControl[]) {
    session?.setActionHandler(actions[control], () => listener(control));
  }
}
