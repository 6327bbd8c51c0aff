import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';

import findYelu from './findYelu';
import shop from './shop';
import tubeYelu from './tubeYelu';
import user, { initialState } from './user';

const slices = combineReducers({ user, tubeYelu, findYelu, shop });
export type RootState = ReturnType<typeof slices>;

/** Nothing of a member outlives her sign-out. */
export default function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (action.type !== 'store/reset') return slices(state, action);
  const { isRestoring, signIns } = state?.user ?? initialState; // the attempt ends by itself
  return slices({ user: { ...initialState, isRestoring, signIns, finishAutoLogin: true } }, action);
}
