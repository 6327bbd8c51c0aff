import { createContext, use, useState, useSyncExternalStore, type ReactNode } from 'react';

import { useEventEmitter } from '@/base/eventBus';

import { createPlayerStore, initialState, type InitialValue, type PlayerStore } from './playerStore';

const VideoContext = createContext(initialState);
const VideoTimeContext = createContext({ currentTime: 0 });
const VideoDispatchContext = createContext<PlayerStore['dispatch']>(createPlayerStore().dispatch);

/** The playlist and its playback state. */
export const useVideo = () => use(VideoContext);
/** The position in seconds. It changes several times a second, so only components that show it should read it. */
export const useVideoTime = () => use(VideoTimeContext);
export const useVideoDispatch = () => use(VideoDispatchContext);

function TimeProvider({ store: { subscribe, getTime }, children }: { store: PlayerStore; children: ReactNode }) {
  return <VideoTimeContext value={useSyncExternalStore(subscribe, getTime)}>{children}</VideoTimeContext>;
}

/** Provides a playlist and its state to all components inside, and handles the system's media controls. */
export function VideoProvider({ initialValue, children }: { initialValue?: InitialValue; children: ReactNode }) {
  const [store] = useState(() => createPlayerStore(initialValue));
  const { dispatch, subscribe, getState } = store;
  useEventEmitter('remotePause', () => dispatch.setPaused(true));
  useEventEmitter('remotePlay', dispatch.play);
  useEventEmitter('remoteNext', dispatch.next);
  useEventEmitter('remotePrev', dispatch.prev);
  return (
    <VideoDispatchContext value={dispatch}>
      <VideoContext value={useSyncExternalStore(subscribe, getState)}>
        <TimeProvider store={store}>{children}</TimeProvider>
      </VideoContext>
    </VideoDispatchContext>
  );
}
