import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ClassPlaceRecord } from '@/api/classes';
import type { AddressRecord } from '@/api/types';
import { MapConfig } from '@/base/settings';
import { emit, useEventEmitter } from '@/base/eventBus';
import { WebFrame, type WebFrameHandle } from '@/platform/WebFrame';

import {
  FOCUSING_ADDRESS_EVENT,
  MAPVIEW_MAP_PRESS_EVENT,
  MAPVIEW_MOVE_FINISHED_EVENT,
  type MapPosition,
} from './events';
import { mapPage } from './mapPage';
import { placeAt, titleOf } from './markers';

export { MAPVIEW_MAP_PRESS_EVENT, MAPVIEW_MOVE_FINISHED_EVENT } from './events';

/** The page pans first, then the pin in its middle is pressed. */
const PAN_DELAY = 300;
const PRESS_DELAY = 650;

function read(text: string): { type?: string; data?: MapPosition } {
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
  // What is sent to a page that isn't there yet would be lost.
  const [isShown, setIsShown] = useState(false);
  const send = (type: string, values?: object) => frame.current?.postMessage(JSON.stringify({ type, ...values }));

  useEffect(() => {
    if (!isShown || !standardAddress) return;
    const { latitude, longitude } = standardAddress;
    setTimeout(() => send('moveMapToCurrentLocation', { latitude, longitude }), PAN_DELAY);
  }, [isShown, standardAddress]);
  useEffect(() => {
    if (!isShown || !classPlaceList?.length) return;
    const positions = classPlaceList.map((place) => ({
      ...place,
      title: titleOf(place),
      latitude: place.la,
      longitude: place.lo,
    }));
    send('updateMarkers', { positions });
  }, [isShown, classPlaceList]);
  /** The place to show, and when its pin can be pressed at the earliest. */
  const [wanted, setWanted] = useState<{ at: number; position?: MapPosition }>();
  useEventEmitter(FOCUSING_ADDRESS_EVENT, (place) =>
    setWanted({ at: Date.now() + PRESS_DELAY, position: place && { latitude: place.la, longitude: place.lo } }),
  );
  useEffect(() => {
    // Among the pins of another area the nearest would be the wrong one.
    if (!wanted || isLoading) return;
    const timer = setTimeout(() => {
      send('triggerCenterMarker', wanted.position);
      setWanted(undefined);
    }, wanted.at - Date.now());
    return () => clearTimeout(timer);
  }, [wanted, isLoading]);

  const hear = (text: string) => {
    const { type, data } = read(text);
    if (!data) return;
    if (type === 'centerChanged' || type === 'changeMapLevel') emit(MAPVIEW_MOVE_FINISHED_EVENT, data);
    if (type !== 'markerClick') return;
    const place = placeAt(data, classPlaceList);
    if (place) emit(MAPVIEW_MAP_PRESS_EVENT, place);
    else emit(MAPVIEW_MAP_PRESS_EVENT);
  };
  return (
    <WebFrame
      ref={frame}
      source={{ html, baseUrl: MapConfig.site }}
      domStorageEnabled
      cacheEnabled
      style={styles.map}
      onShown={() => setIsShown(true)}
      onMessage={hear}
    />
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
