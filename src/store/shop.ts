import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { getShopCartList } from '@/api/shop';

import { asyncAction } from './asyncAction';

/** Counts the entries of the member's cart, products and classes together. */
export const requestSetCartCount = asyncAction('shop/setCartCount', async () => {
  const { classCnt, prductCnt } = await getShopCartList('C');
  return classCnt + prductCnt;
});

const shop = createSlice({
  name: 'shop',
  initialState: { cartCount: 0 },
  reducers: {
    setCartCount: (state, { payload }: PayloadAction<number>) => {
      state.cartCount = payload;
    },
    increaseCartCount: (state) => {
      state.cartCount += 1;
    },
    decreaseCartCount: (state) => {
      state.cartCount -= 1;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(requestSetCartCount.fulfilled, (state, { payload }) => {
      state.cartCount = payload;
    }),
});
export default shop.reducer;
export const { setCartCount, increaseCartCount, decreaseCartCount } = shop.actions;

export const getCartCount = (state: { shop: { cartCount: number } }) => state.shop.cartCount;
