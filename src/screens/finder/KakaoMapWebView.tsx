import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ClassPlaceRecord } from '@/api/classes';
import type { AddressRecord } from '@/api/types';
import { MapConfig } from '@/base/settings';
import { ErrorContent } from '@/components/loading/ErrorContent';
import { WebFrame, type WebFrameHandle } from '@/platform/WebFrame';

import { mapPage } from './mapPage';
import { placeAt, titleOf, type MapPosition, type PressedPin } from './markers';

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
  /** The place whose pin is pressed, on the map or by its owner. */
  selected?: ClassPlaceRecord;
  /** Told of a press on a pin. */
  onSelect?: (place: ClassPlaceRecord) => void;
  /** Told where the middle of the map is, all the while that it moves. */
  onMove?: (centre: MapPosition) => void;
};

/** The map with a pin for each place. */
export function KakaoMapWebView(props: KakaoMapWebViewProps) {
  const { standardAddress, classPlaceList, isLoading = false, selected, onSelect, onMove } = props;
  const frame = useRef<WebFrameHandle>(null);
  const [html] = useState(() => mapPage(standardAddress));
  const [isMissing, setIsMissing] = useState(false);
  /** How often the page came, which may begin anew: what is sent to one that isn't there yet would be lost. */
  const [shown, setShown] = useState(0);
  const send = (type: string, values?: object) => frame.current?.postMessage(JSON.stringify({ type, ...values }));

  useEffect(() => {
    if (!shown || !standardAddress) return;
    const { latitude, longitude } = standardAddress;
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
  /** The place that the page has told of last: there its pin is pressed already. */
  const told = useRef<ClassPlaceRecord>(undefined);
  const pin = !isLoading && selected && placeAt({ ...selected, latitude: selected.la, longitude: selected.lo }, pinned);
  useEffect(() => {
    if (!shown || !pin || selected === told.current) return;
    const timer = setTimeout(() => send('triggerCenterMarker', { bcncNo: pin.bcncNo }), PRESS_DELAY);
    return () => clearTimeout(timer);
  }, [shown, standardAddress, selected, pin]);

  const hear = (text: string) => {
    const { type, data } = read(text);
    if (type === 'unavailable') setIsMissing(true);
    if (!data) return;
    if (type === 'centerChanged' || type === 'changeMapLevel') onMove?.(data);
    const place = type === 'markerClick' && placeAt(data, pinned);
    if (!place) return;
    told.current = place;
    onSelect?.(place);
  };
  if (isMissing) return <ErrorContent message="지도를 불러오지 못했습니다." onTryAgain={() => setIsMissing(false)} />;
  return (
    <WebFrame
      ref={frame}
      source={{ html, baseUrl: MapConfig.site }}
      domStorageEnabled
      cacheEnabled
      style={styles.map}
      onShown={() => {
        told.current = undefined;
        setShown((count) => count + 1);
      }}
      onMessage={hear}
    />
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
