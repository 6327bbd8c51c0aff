import { createSlice, isAnyOf } from '@reduxjs/toolkit';

import { getCommonCodeList } from '@/api/common';
import { getCommunityCategories } from '@/api/community';
import type { CommonCode } from '@/api/types';
import { CommonCodeGroups } from '@/base/constants';

import { asyncAction } from './asyncAction';

type Codes = Partial<Record<string, CommonCode[]>>;

async function loaded(group: string, codes: Promise<CommonCode[]>): Promise<Codes> {
  const list = await codes;
  if (!Array.isArray(list)) throw new Error('코드 정보를 받지 못했습니다.');
  return { [group]: list };
}

export const getCommonCodes = asyncAction('common/getCommonCodes', (group: string) =>
  loaded(group, getCommonCodeList(group)),
);
export const getCommunityCodes = asyncAction('common/getCommunityCodes', () =>
  loaded(CommonCodeGroups.COMMUNITY_CTGRY, getCommunityCategories()),
);

/** The groups of common codes that have been loaded, by their ids. */
const common = createSlice({
  name: 'common',
  initialState: { codes: {} as Codes },
  reducers: {},
  extraReducers: (builder) =>
    builder.addMatcher(isAnyOf(getCommonCodes.fulfilled, getCommunityCodes.fulfilled), (state, { payload }) => {
      state.codes = { ...state.codes, ...payload };
    }),
});
export default common.reducer;
