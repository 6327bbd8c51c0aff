import type { LocationFilter } from './routes';

/** Filter for `LocationList`: only the centres that the company runs itself. */
export const plusCentres: LocationFilter = {
  srchwrd: '옐루옐루 PLUS',
  srchwrdDisplay: '옐루옐루 PLUS',
  srchTy: 'S',
};
