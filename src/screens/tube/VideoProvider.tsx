import { createContext, use, useState, useSyncExternalStore, type ReactNode } from 'react';

import { useEventEmitter } from '@/base/eventBus';

import { createTransport, nothingPlays, type InitialValue, type Transport } from './transport';

const VideoContext = createContext(nothingPlays);
const VideoTimeContext = createContext({ currentTime: 0 });
const VideoDispatchContext = createContext<Transport['dispatch']>(createTransport().dispatch);

/** The playlist and how it plays. */
export const useVideo = () => use(VideoContext);
/** The position, in seconds. It changes several times a second, so only what shows it reads it. */
export const useVideoTime = () => use(VideoTimeContext);
export const useVideoDispatch = () => use(VideoDispatchContext);

function TimeProvider({ transport: { subscribe, getTime }, children }: { transport: Transport; children: ReactNode }) {
  return <VideoTimeContext value={useSyncExternalStore(subscribe, getTime)}>{children}</VideoTimeContext>;
}

/** Holds one playing playlist for everything below it, and answers the system's media controls. */
export function VideoProvider({ initialValue, children }: { initialValue?: InitialValue; children: ReactNode }) {
  const [transport] = useState(() => createTransport(initialValue));
  const { dispatch, subscribe, getState } = transport;
  useEventEmitter('remotePause', () => dispatch.setPaused(true));
  useEventEmitter('remotePlay', dispatch.play);
  useEventEmitter('remoteNext', dispatch.next);
  useEventEmitter('remotePrev', dispatch.prev);
  return (
    <VideoDispatchContext value={dispatch}>
      <VideoContext value={useSyncExternalStore(subscribe, getState)}>
        <TimeProvider transport={transport}>{children}</TimeProvider>
      </VideoContext>
    </VideoDispatchContext>
  );
}
