import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';

import { getTubePickList, type TubeRecord } from '@/api/tube';
import { createQueue } from '@/base/inTurn';
import { getItem, setItem } from '@/platform/storage';

import { asyncAction } from './asyncAction';

/** How much this phone may play. Without a `type` no limit is in force; the counters run all the same. */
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
// Each change rewrites the whole record, so it must see what the one before has written.
const inTurn = createQueue();

async function read(): Promise<TubeLimit | null> {
  const stored = await getItem(KEY);
  return stored ? JSON.parse(stored) : null;
}
async function write<Limit extends TubeLimit | null>(limit: Limit) {
  await setItem(KEY, JSON.stringify(limit));
  return limit;
}
const change = (changed: (limit: TubeLimit) => TubeLimit) =>
  inTurn(async (): Promise<TubeLimit | null> => {
    const limit = (await read()) ?? {};
    return write({ ...limit, ...changed(limit) });
  });

export const setTubeLimit = asyncAction('tubeYelu/setTubeLimit', (limit: TubeLimit | null) =>
  limit ? change(() => limit) : inTurn(() => write<TubeLimit | null>(null)),
);
export const increaseTubePlayCount = asyncAction('tubeYelu/increaseTubePlayCount', (videos: number) =>
  change(({ playCount = 0 }) => ({ playCount: playCount + videos })),
);
export const increaseTubePlayTime = asyncAction('tubeYelu/increaseTubePlayTime', (milliseconds: number) =>
  change(({ playTime = 0 }) => ({ playTime: playTime + milliseconds })),
);
export const getTubeLimit = asyncAction('tubeYelu/getTubeLimit', () => inTurn(read));
export const refreshTubePick = asyncAction('tubeYelu/refreshTubePick', async () => {
  const picks = await getTubePickList();
  if (!Array.isArray(picks)) throw new Error('재생 목록을 받지 못했습니다.');
  return picks;
});

const tubeYelu = createSlice({
  name: 'tubeYelu',
  initialState: { tubeLimit: null as TubeLimit | null, tubePickList: [] as TubeRecord[] },
  reducers: {
    addTubePick: ({ tubePickList }, { payload }: PayloadAction<TubeRecord>) => {
      if (!tubePickList.some(({ tubeNo }) => tubeNo === payload.tubeNo)) tubePickList.push(payload);
    },
    deleteTubePick: (state, { payload }: PayloadAction<Pick<TubeRecord, 'tubeNo'>>) => {
      state.tubePickList = state.tubePickList.filter(({ tubeNo }) => tubeNo !== payload.tubeNo);
    },
    setTubePickList: (state, { payload }: PayloadAction<TubeRecord[]>) => {
      state.tubePickList = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(refreshTubePick.fulfilled, (state, { payload }) => {
        state.tubePickList = payload;
      })
      .addMatcher(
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
export const { addTubePick, deleteTubePick, setTubePickList } = tubeYelu.actions;
