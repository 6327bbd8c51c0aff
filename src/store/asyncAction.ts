import { createAsyncThunk, type Dispatch } from '@reduxjs/toolkit';

/** An asynchronous action. When it fails, its payload is the failure, or what `toRejectValue` makes of it. */
export const asyncAction = <Result, Arg = void>(
  type: string,
  work: (arg: Arg, dispatch: Dispatch) => Promise<Result>,
  toRejectValue = (failure: unknown): unknown => failure,
) =>
  createAsyncThunk<Result, Arg>(type, async (arg, { dispatch, rejectWithValue }) => {
    try {
      return await work(arg, dispatch);
    } catch (failure) {
      return rejectWithValue(toRejectValue(failure));
    }
  });
