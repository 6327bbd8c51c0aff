import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import type { CameraState, CodeCameraProps } from './CodeCamera';
import { browser } from './browser.web';
import { codeFinder } from './codeReader.web';

/** In milliseconds. */
const SCAN_INTERVAL = 150;

const openCamera = () =>
  navigator.mediaDevices
    .getUserMedia({ video: { facingMode: 'environment', width: { ideal: 1280 } } })
    .catch((failure: DOMException): CameraState => (failure.name === 'NotAllowedError' ? 'refused' : 'missing'));

/** The live picture of the back camera, which reads codes. */
export function CodeCamera({ style, onState, onRead, children }: CodeCameraProps) {
  const [state, setState] = useState<CameraState>();
  const view = useRef<HTMLVideoElement>(null);
  const tell = useEffectEvent((next: CameraState) => {
    setState(next);
    onState(next);
  });
  const read = useEffectEvent(onRead);

  useEffect(() => {
    let stream: MediaStream | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isUnmounted = false;
    const stop = () => {
      isUnmounted = true;
      clearTimeout(timer);
      stream?.getTracks().forEach((track) => track.stop());
    };
    const find = codeFinder(['qr_code', 'ean_13']);
    const scan = async () => {
      // The first frames can't be read yet: that is no error.
      const text = await find(view.current!).catch(() => undefined);
      if (isUnmounted) return;
      if (text) read(text);
      timer = setTimeout(scan, SCAN_INTERVAL);
    };
    // Pages without https have no `mediaDevices`.
    void (browser.navigator?.mediaDevices ? openCamera() : Promise.resolve('missing' as const)).then((opened) => {
      if (typeof opened !== 'string') stream = opened;
      if (isUnmounted) return stop();
      if (typeof opened === 'string') return tell(opened);
      view.current!.srcObject = opened;
      tell('ready');
      void scan();
    });
    return stop;
  }, []);

  return (
    <View style={style}>
      <video
        ref={view}
        autoPlay
        muted
        playsInline
        hidden={state !== 'ready'}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
      />
      {state && state !== 'ready' && children}
    </View>
  );
}
