import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ClassPlaceRecord } from '@/api/classes';
import AppTheme from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { DaumMapView, type Coordinate } from '@/platform/DaumMapView';

import { startPosition } from './mapPage';
import { placeAt, titleOf, type MapPosition } from './markers';

type MapViewProps = {
  locationInfo?: MapPosition;
  onRegionChange?: (coordinate: Coordinate) => void;
  classPlaceList?: (ClassPlaceRecord & Partial<MapPosition>)[];
  /** Called with the new centre after the map was moved. */
  onMove?: (centre: MapPosition) => void;
  /** Called with the place whose marker was pressed, or with undefined for a press beside the markers. */
  onSelect?: (place: ClassPlaceRecord | undefined) => void;
};

const START_LEVEL = 3;
const MOVE_DELAY = 100;

/** Class places on the phone's own map. No screen uses it. @public */
export function MapView({ locationInfo, onRegionChange, classPlaceList = [], onMove, onSelect }: MapViewProps) {
  const [zoomLevel, setZoomLevel] = useState(START_LEVEL);
  const [initial, setInitial] = useState<Coordinate>(startPosition);
  const [region, setRegion] = useState<Coordinate>(locationInfo ?? startPosition);
  useEffect(() => {
    if (!locationInfo) return;
    const timer = setTimeout(() => {
      setInitial({ latitude: locationInfo.latitude, longitude: locationInfo.longitude });
      setRegion(locationInfo);
    }, MOVE_DELAY);
    return () => clearTimeout(timer);
  }, [locationInfo]);

  return (
    <DaumMapView
      initialRegion={{ ...initial, zoomLevel: START_LEVEL }}
      region={{ ...region, zoomLevel }}
      mapType="Standard"
      markers={classPlaceList.map((place) => ({
        ...place,
        title: titleOf(place),
        pinColor: 'image',
        pinColorSelect: 'image',
        markerImage: 'ic_pin_small',
        markerImageSelect: 'ic_pin_active',
        latitude: place.la || place.latitude || 0,
        longitude: place.lo || place.longitude || 0,
      }))}
      permissionDeniedView={
        <View style={styles.refused}>
          <Text style={AppTheme.h3}>위치권한을 활성화 해주세요.</Text>
        </View>
      }
      onMoveFinishedMap={({ coordinate }) => {
        onMove?.(coordinate);
        setRegion(coordinate);
      }}
      onRegionChange={({ coordinate }) => onRegionChange?.(coordinate)}
      onChangeZoomLevel={(event) => setZoomLevel(event.zoomLevel)}
      onMarkerSelect={({ coordinate }) => onSelect?.(placeAt(coordinate, classPlaceList))}
      onMapPress={() => onSelect?.(undefined)}
    />
  );
}

const styles = StyleSheet.create({ refused: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
