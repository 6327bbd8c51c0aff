import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';

import findYelu from './findYelu';
import tubeYelu from './tubeYelu';
import user, { initialState } from './user';

const slices = combineReducers({ user, tubeYelu, findYelu });
export type RootState = ReturnType<typeof slices>;

/** The action "store/reset" removes everything of a member at her sign-out. */
export default function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (action.type !== 'store/reset') return slices(state, action);
  // An attempt to restore a sign-in may still be running and resets `isRestoring` itself. `signIns` counts on.
  const { isRestoring, signIns } = state?.user ?? initialState;
  return slices({ user: { ...initialState, isRestoring, signIns, finishAutoLogin: true } }, action);
}
