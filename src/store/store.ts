import { configureStore } from '@reduxjs/toolkit';

import rootReducer from './rootReducer';

export type { RootState } from './rootReducer';

export const store = configureStore({
  reducer: rootReducer,
  // Rejected actions carry the error objects of the HTTP client, which this check would report.
  middleware: (standard) => standard({ serializableCheck: false }),
  devTools: false,
});
export type AppDispatch = typeof store.dispatch;
