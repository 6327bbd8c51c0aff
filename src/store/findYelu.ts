import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { ClassPlaceRecord } from '@/api/classes';
import type { AddressRecord } from '@/api/types';

import { asyncAction } from './asyncAction';

/** `srchTy`: "M" around the standard address, "S" by a search word. */
type FinderParams = { srchTy: string; srchwrd?: string; srchwrdDisplay?: string; [other: string]: unknown };
type LocationInfo = { latitude?: number; longitude?: number; zoomLevel: number };
type Position = Partial<LocationInfo> & { la?: number; lo?: number };

type FinderState = {
  params: FinderParams;
  isShowList: boolean;
  locationInfo: LocationInfo;
  /** The address that the map is shown around: the parent's latest choice, undefined before the first one. */
  standardAddress?: AddressRecord & { latitude: number; longitude: number };
  /** The class place chosen on the map. */
  selectLocation?: ClassPlaceRecord;
};

const initialState: FinderState = {
  params: { srchTy: 'M' },
  isShowList: false,
  locationInfo: { latitude: 37.49104464167394, longitude: 126.92553711997124, zoomLevel: 0 },
};

/** No screen uses it: the finder's searches have lists of their own. @public */
export const setParams = asyncAction('findYelu/setParams', async (params: Partial<FinderParams>) => params);

const findYelu = createSlice({
  name: 'findYelu',
  initialState,
  reducers: {
    initParams: (state) => {
      state.params = initialState.params;
    },
    setIsShowList: (state, { payload }: PayloadAction<boolean | ((shown: boolean) => boolean)>) => {
      state.isShowList = typeof payload === 'function' ? payload(state.isShowList) : payload;
    },
    setLocationInfo: (state, { payload }: PayloadAction<Position>) => {
      Object.assign(state.locationInfo, payload);
      if (!payload.la && !payload.lo) return;
      state.locationInfo.latitude = payload.la ?? payload.latitude;
      state.locationInfo.longitude = payload.lo ?? payload.longitude;
    },
    /** Also deselects the class place, as the map moves away from it. */
    setStandardAddress: (state, { payload }: PayloadAction<FinderState['standardAddress']>) => {
      state.standardAddress = payload;
      state.selectLocation = undefined;
    },
    setSelectLocation: (state, { payload }: PayloadAction<ClassPlaceRecord | undefined>) => {
      state.selectLocation = payload;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(setParams.fulfilled, (state, { payload }) => {
      Object.assign(state.params, payload);
    }),
});
export default findYelu.reducer;
export const { initParams, setSelectLocation, setStandardAddress } = findYelu.actions;
/** No screen uses these two. @public */
export const { setIsShowList, setLocationInfo } = findYelu.actions;
