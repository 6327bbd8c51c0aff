import { act, render, screen } from '@testing-library/react-native';

import type { ClassPlaceRecord } from '@/api/classes';
import { DaumMapView } from '@/platform/DaumMapView';

import { MapView } from './MapView';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the phone map follows its properties and the user, and reports presses on and beside markers', () => {
  const [onMove, onSelect] = [jest.fn(), jest.fn()];
  const map = () => screen.UNSAFE_getByType(DaumMapView).props;
  const place = { bcncNo: 1, bcncNm: '', adres1: '서울 관악구', la: 37.49, lo: 126.92 } as ClassPlaceRecord;
  const { rerender } = render(<MapView classPlaceList={[place]} />);
  expect(map().region).toEqual({ latitude: 37.491042929326, longitude: 126.925536443215, zoomLevel: 3 });
  expect(map().markers).toEqual([
    expect.objectContaining({ title: '서울 관악구', latitude: 37.49, longitude: 126.92, markerImage: 'ic_pin_small' }),
  ]);

  const seoul = { latitude: 37.5, longitude: 127 };
  rerender(<MapView classPlaceList={[place]} locationInfo={seoul} onMove={onMove} onSelect={onSelect} />);
  act(() => map().onChangeZoomLevel?.({ zoomLevel: 5 }));
  act(() => void jest.advanceTimersByTime(100));
  expect([map().initialRegion, map().region]).toEqual([
    { ...seoul, zoomLevel: 3 },
    { ...seoul, zoomLevel: 5 },
  ]);

  const moved = { latitude: 37.4904, longitude: 126.92 };
  act(() => map().onMoveFinishedMap?.({ coordinate: moved }));
  expect(map().region).toEqual({ ...moved, zoomLevel: 5 });
  act(() => map().onMarkerSelect?.({ coordinate: moved }));
  act(() => map().onMarkerSelect?.({ coordinate: { ...moved, latitude: 37.4906 } }));
  act(() => map().onMapPress?.({ coordinate: moved }));
  expect(onMove.mock.calls).toEqual([[moved]]);
  expect(onSelect.mock.calls).toEqual([[place], [undefined], [undefined]]);
});
