import { useDispatch, useSelector, useStore } from 'react-redux';

import type { Store } from '@reduxjs/toolkit';
import type { AppDispatch, RootState } from './store';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
/** For a press that has to wait for a state; what a screen shows comes from `useAppSelector`. */
export const useAppStore = useStore.withTypes<Store<RootState>>();
