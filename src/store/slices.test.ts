import { getItem, removeItem, setItem } from '@/platform/storage';

import { initParams, setIsShowList, setLocationInfo, setParams } from './findYelu';
import { store } from './store';
import { getTubeLimit, increaseTubePlayCount, increaseTubePlayTime, setTubeLimit } from './tubeYelu';

describe('the viewing limit of the phone', () => {
  const KEY = 'tubeYeluLimit';
  const limit = () => store.getState().tubeYelu.tubeLimit;
  const stored = async () => JSON.parse((await getItem(KEY)) ?? '""');
  beforeEach(() => removeItem(KEY));

  test('loses no change when several are made at once, and outlives a sign-out', async () => {
    const timer = { type: 'Timer', time: 10, count: 1, playTime: 0, playCount: 0, isLimitEnabled: false } as const;
    await Promise.all([
      store.dispatch(setTubeLimit(timer)),
      store.dispatch(increaseTubePlayCount(1)),
      store.dispatch(increaseTubePlayTime(600000)),
      store.dispatch(setTubeLimit({ isLimitEnabled: true })),
    ]);
    const used = { ...timer, playCount: 1, playTime: 600000, isLimitEnabled: true };
    expect([limit(), await stored()]).toEqual([used, used]);
    store.dispatch({ type: 'store/reset' });
    expect(limit()).toBeNull();
    await store.dispatch(getTubeLimit());
    expect(limit()).toEqual(used);
  });

  test('counts from zero after the limit is removed, which also mends an unreadable record', async () => {
    await setItem(KEY, '{"type');
    expect((await store.dispatch(increaseTubePlayCount(1))).type).toMatch('rejected');
    await store.dispatch(setTubeLimit(null));
    await store.dispatch(increaseTubePlayTime(1500));
    expect([limit(), await stored()]).toEqual([{ playTime: 1500 }, { playTime: 1500 }]);
  });
});

test('the finder takes positions in either form and drops search words when it starts afresh', async () => {
  const { longitude } = store.getState().findYelu.locationInfo;
  store.dispatch(setLocationInfo({ latitude: 37.4 }));
  expect(store.getState().findYelu.locationInfo).toMatchObject({ latitude: 37.4, longitude, zoomLevel: 0 });
  store.dispatch(setLocationInfo({ la: 37.5, lo: 127 }));
  expect(store.getState().findYelu.locationInfo).toMatchObject({ latitude: 37.5, longitude: 127, zoomLevel: 0 });

  await store.dispatch(setParams({ srchTy: 'S', srchwrd: 'a' }));
  await store.dispatch(setParams({ srchwrdDisplay: 'b' }));
  expect(store.getState().findYelu.params).toEqual({ srchTy: 'S', srchwrd: 'a', srchwrdDisplay: 'b' });
  store.dispatch(initParams());
  store.dispatch(setIsShowList((shown) => !shown));
  expect(store.getState().findYelu).toMatchObject({ params: { srchTy: 'M' }, isShowList: true });
});
