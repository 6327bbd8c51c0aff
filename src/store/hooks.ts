import { useDispatch, useSelector, useStore } from 'react-redux';

import type { Store } from '@reduxjs/toolkit';
import type { AppDispatch, RootState } from './store';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
/** For event handlers that read the state or wait for it. What a screen shows comes from `useAppSelector`. */
export const useAppStore = useStore.withTypes<Store<RootState>>();
