import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ClassPlaceRecord } from '@/api/classes';
import type { AddressRecord } from '@/api/types';
import { emit, useEventEmitter } from '@/base/eventBus';
import { MapConfig } from '@/base/settings';
import { ErrorContent } from '@/components/loading/ErrorContent';
import { WebFrame, type WebFrameHandle } from '@/platform/WebFrame';

import {
  FOCUSING_ADDRESS_EVENT,
  MAPVIEW_MAP_PRESS_EVENT,
  MAPVIEW_MOVE_FINISHED_EVENT,
  type ShownPlace,
} from './events';
import { mapPage } from './mapPage';
import { isAt, placeAt, titleOf, type PressedPin } from './markers';

/** @public */
export { MAPVIEW_MAP_PRESS_EVENT, MAPVIEW_MOVE_FINISHED_EVENT } from './events';

/** The page pans first, which lets go of any pin; then the pin in its middle is pressed. */
const PAN_DELAY = 300;
const PRESS_DELAY = 650;

function read(text: string): { type?: string; data?: PressedPin } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

type KakaoMapWebViewProps = {
  standardAddress?: Partial<AddressRecord>;
  classPlaceList?: ClassPlaceRecord[];
  /** The list isn't yet that of the address. */
  isLoading?: boolean;
};

/** The map with a pin for each place. It tells on the event bus where it was moved and which place was pressed. */
export function KakaoMapWebView({ standardAddress, classPlaceList, isLoading = false }: KakaoMapWebViewProps) {
  const frame = useRef<WebFrameHandle>(null);
  const [html] = useState(() => mapPage(standardAddress));
  const [isMissing, setIsMissing] = useState(false);
  /** How often the page came, which may begin anew: what is sent to one that isn't there yet would be lost. */
  const [shown, setShown] = useState(0);
  const send = (type: string, values?: object) => frame.current?.postMessage(JSON.stringify({ type, ...values }));

  const pansAt = useRef(0);
  useEffect(() => {
    if (!shown || !standardAddress) return;
    const { latitude, longitude } = standardAddress;
    pansAt.current = Date.now() + PAN_DELAY;
    setTimeout(() => send('moveMapToCurrentLocation', { latitude, longitude }), PAN_DELAY);
  }, [shown, standardAddress]);
  /** The places with a pin: those of before stay, and can be pressed, where an area has none. */
  const [pinned, setPinned] = useState(classPlaceList);
  if (classPlaceList?.length && classPlaceList !== pinned) setPinned(classPlaceList);
  useEffect(() => {
    if (!shown || !pinned?.length) return;
    const positions = pinned.map((place) => ({
      ...place,
      title: titleOf(place),
      latitude: place.la,
      longitude: place.lo,
    }));
    send('updateMarkers', { positions });
  }, [shown, pinned]);
  /** The place to show, and when its pin can be pressed at the earliest. */
  const [wanted, setWanted] = useState<{ at: number; place?: ShownPlace }>();
  useEventEmitter(FOCUSING_ADDRESS_EVENT, (place) => setWanted({ at: Date.now() + PRESS_DELAY, place }));
  // It has no pin in another area, where the map may have been sent meanwhile.
  const isThere =
    !isLoading &&
    (!wanted?.place || (isAt(standardAddress ?? {}, wanted.place) && Boolean(placeAt(wanted.place, pinned))));
  useEffect(() => {
    if (!wanted || !shown || !isThere) return;
    const { at, place } = wanted;
    const timer = setTimeout(
      () => {
        send('triggerCenterMarker', place && { bcncNo: place.bcncNo });
        setWanted(undefined);
      },
      Math.max(at, pansAt.current + PRESS_DELAY - PAN_DELAY) - Date.now(),
    );
    return () => clearTimeout(timer);
  }, [wanted, shown, isThere]);

  const hear = (text: string) => {
    const { type, data } = read(text);
    if (type === 'unavailable') setIsMissing(true);
    if (!data) return;
    if (type === 'centerChanged' || type === 'changeMapLevel') emit(MAPVIEW_MOVE_FINISHED_EVENT, data);
    if (type !== 'markerClick') return;
    const place = placeAt(data, pinned);
    if (place) emit(MAPVIEW_MAP_PRESS_EVENT, place);
    else emit(MAPVIEW_MAP_PRESS_EVENT);
  };
  if (isMissing) return <ErrorContent message="지도를 불러오지 못했습니다." onTryAgain={() => setIsMissing(false)} />;
  return (
    <WebFrame
      ref={frame}
      source={{ html, baseUrl: MapConfig.site }}
      domStorageEnabled
      cacheEnabled
      style={styles.map}
      onShown={() => setShown((count) => count + 1)}
      onMessage={hear}
    />
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
