import { useEffect, useImperativeHandle, useRef, type CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

import type { VideoProps } from './Video';

export type { VideoHandle, VideoProps } from './Video';

/** A video, fitted whole into its box, that starts by itself. */
export function Video({
  uri,
  style,
  ref,
  paused = false,
  repeat = false,
  controls = false,
  poster,
  onLoadStart,
  onLoad,
  onProgress,
  onEnd,
  onError,
}: VideoProps) {
  const view = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (paused) view.current?.pause();
    // Browsers refuse sound before the first touch; the video then waits.
    else view.current?.play().catch(() => undefined);
  }, [paused, uri]);
  useImperativeHandle(
    ref,
    () => ({
      seek: (seconds) => {
        if (view.current) view.current.currentTime = seconds;
      },
    }),
    [],
  );
  return (
    <video
      ref={view}
      src={uri}
      poster={poster}
      controls={controls}
      loop={repeat}
      playsInline
      onLoadStart={onLoadStart}
      onLoadedMetadata={(event) => onLoad?.(event.currentTarget.duration)}
      onTimeUpdate={(event) => onProgress?.(event.currentTarget.currentTime)}
      onEnded={onEnd}
      onError={onError}
      style={{ objectFit: 'contain', ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
