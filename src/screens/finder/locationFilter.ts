import type { LocationFilter } from '@/navigation/routes';

/** Around the standard address, with nothing else asked for. */
export const aroundAddress: LocationFilter = { srchTy: 'M' };

export const isSearch = ({ srchTy }: LocationFilter) => srchTy === 'S';

/** A link carries blanks as "+". */
export const withBlanks = (text: string | undefined) => text?.replaceAll('+', ' ');

export const readFilter = (filter: LocationFilter): LocationFilter => ({
  ...filter,
  ...(filter.srchwrd !== undefined && { srchwrd: withBlanks(filter.srchwrd) }),
  ...(filter.srchwrdDisplay !== undefined && { srchwrdDisplay: withBlanks(filter.srchwrdDisplay) }),
});
