import { createSlice, isAnyOf } from '@reduxjs/toolkit';

import { createSerialQueue } from '@/base/serialQueue';
import { getItem, setItem } from '@/platform/storage';

import { asyncAction } from './asyncAction';

/** How much this phone may play. Without a `type` there is no limit, but the counters still count. */
export type TubeLimit = {
  type?: 'Timer' | 'Counter';
  /** Allowed minutes. */
  time?: number;
  /** Allowed videos. */
  count?: number;
  /** Played milliseconds. */
  playTime?: number;
  playCount?: number;
  /** The allowance is used up. */
  isLimitEnabled?: boolean;
};

const KEY = 'tubeYeluLimit';
// Each change reads and rewrites the whole record, so it has to wait for the one before.
const enqueue = createSerialQueue();

async function read(): Promise<TubeLimit | null> {
  const stored = await getItem(KEY);
  return stored ? JSON.parse(stored) : null;
}
async function write<Limit extends TubeLimit | null>(limit: Limit) {
  await setItem(KEY, JSON.stringify(limit));
  return limit;
}
const change = (changed: (limit: TubeLimit) => TubeLimit) =>
  enqueue(async (): Promise<TubeLimit | null> => {
    const limit = (await read()) ?? {};
    return write({ ...limit, ...changed(limit) });
  });

export const setTubeLimit = asyncAction('tubeYelu/setTubeLimit', (limit: TubeLimit | null) =>
  limit ? change(() => limit) : enqueue(() => write<TubeLimit | null>(null)),
);
export const increaseTubePlayCount = asyncAction('tubeYelu/increaseTubePlayCount', (videos: number) =>
  change(({ playCount = 0 }) => ({ playCount: playCount + videos })),
);
export const increaseTubePlayTime = asyncAction('tubeYelu/increaseTubePlayTime', (milliseconds: number) =>
  change(({ playTime = 0 }) => ({ playTime: playTime + milliseconds })),
);
export const getTubeLimit = asyncAction('tubeYelu/getTubeLimit', () => enqueue(read));

const tubeYelu = createSlice({
  name: 'tubeYelu',
  initialState: { tubeLimit: null as TubeLimit | null },
  reducers: {},
  extraReducers: (builder) =>
    builder.addMatcher(
      isAnyOf(
        setTubeLimit.fulfilled,
        increaseTubePlayCount.fulfilled,
        increaseTubePlayTime.fulfilled,
        getTubeLimit.fulfilled,
      ),
      (state, { payload }) => {
        state.tubeLimit = payload;
      },
    ),
});
export default tubeYelu.reducer;
