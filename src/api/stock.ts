import { queryClient } from './queryClient';

export const ProductKey = 'ShopProduct';
export const ProductCartKey = 'ShopCartProductList';

/** After a refusal: pieces may have been sold meanwhile, and the screens that offer them have to know. */
export const reloadStock = () =>
  queryClient.invalidateQueries({
    predicate: ({ queryKey: [name] }) => name === ProductKey || name === ProductCartKey,
  });
