import { isAxiosError } from 'axios';

const TRIES = 3;

/** The server's refusal of what is asked for: asking again gives the same. */
const isRefusal = (failure: unknown) => isAxiosError(failure) && failure.response?.status === 400;

export const unlessRefused = (failures: number, failure: unknown) => failures < TRIES && !isRefusal(failure);

/**
 * For the queries of an order sheet. Each opening asks anew and then never again by itself: another answer would be
 * another order, while the parent is paying for this one.
 */
export const openedOnce = {
  gcTime: 0,
  staleTime: 'static',
  retry: unlessRefused,
} as const;
