import { createAsyncThunk, type Dispatch } from '@reduxjs/toolkit';

/** An asynchronous action that is rejected with the failure itself, or with what `valueOf` makes of it. */
export const asyncAction = <Result, Arg = void>(
  type: string,
  work: (arg: Arg, dispatch: Dispatch) => Promise<Result>,
  valueOf = (failure: unknown): unknown => failure,
) =>
  createAsyncThunk<Result, Arg>(type, async (arg, { dispatch, rejectWithValue }) => {
    try {
      return await work(arg, dispatch);
    } catch (failure) {
      return rejectWithValue(valueOf(failure));
    }
  });
