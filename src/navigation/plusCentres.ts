import type { LocationFilter } from './routes';

/** For `LocationList`: the centres that the brand runs itself. */
export const plusCentres: LocationFilter = {
  srchwrd: '옐루옐루 PLUS',
  srchwrdDisplay: '옐루옐루 PLUS',
  srchTy: 'S',
};
