import type { LocationFilter } from '@/navigation/routes';

/** The choice in the filter popup. `placeTypes` holds codes, or a single empty text for all types. */
export type PlaceSelection = { placeTypes: string[]; reserveTypes: string[] };

const ALL = '';
export const everything: PlaceSelection = { placeTypes: [ALL], reserveTypes: [] };

/** How many types there are: choosing each of them is the same as choosing all. */
const TYPE_COUNT = 6;

/** The choice after a press on a type, or on "전체", which is the empty text. */
export function toggleType(chosen: readonly string[], type: string) {
  const before = chosen.filter((one) => one !== ALL);
  const after = before.includes(type) ? before.filter((one) => one !== type) : [...before, type];
  return type === ALL || after.length === 0 || after.length === TYPE_COUNT ? [ALL] : after;
}

/** The choice that a list was filtered by. */
export const selectionOf = ({ placeTy = '', resveTy }: LocationFilter): PlaceSelection => ({
  placeTypes: placeTy.split(','),
  reserveTypes: resveTy ? [resveTy] : [],
});

/** The choice in the form that requests send it. */
export const filterOf = ({ placeTypes, reserveTypes }: PlaceSelection) => ({
  placeTy: placeTypes.join(','),
  resveTy: reserveTypes.join(','),
});
