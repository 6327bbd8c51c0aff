import { configureStore } from '@reduxjs/toolkit';

import rootReducer from './rootReducer';

export type { RootState } from './rootReducer';

export const store = configureStore({
  reducer: rootReducer,
  // Rejected actions carry the failures of the HTTP client whole.
  middleware: (standard) => standard({ serializableCheck: false }),
  devTools: false,
});
export type AppDispatch = typeof store.dispatch;
