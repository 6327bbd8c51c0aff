import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';

import findYelu from './findYelu';
import tubeYelu from './tubeYelu';
import user, { initialState } from './user';

const slices = combineReducers({ user, tubeYelu, findYelu });
export type RootState = ReturnType<typeof slices>;

/** Only that it is known who uses the application outlives a sign-out. */
export default function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (action.type !== 'store/reset') return slices(state, action);
  const { isRestoring } = state?.user ?? initialState; // ends when that attempt does
  return slices({ user: { ...initialState, isRestoring, finishAutoLogin: true } }, action);
}
