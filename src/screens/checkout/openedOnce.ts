/**
 * For the queries of an order sheet. Each opening asks anew and then never again by itself: another answer would be
 * another order, while the parent is paying for this one.
 */
export const openedOnce = { gcTime: 0, staleTime: 'static' } as const;
