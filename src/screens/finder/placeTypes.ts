/** What the filter popup was left with. `placeTypes` holds codes, or one empty text for all of them. */
export type PlaceSelection = { placeTypes: string[]; reserveTypes: string[] };

const ALL = '';
export const everything: PlaceSelection = { placeTypes: [ALL], reserveTypes: [] };

/** As many types as there are: the same as all. */
const TYPES = 6;

/** Presses a type, or "전체", which is the empty text. */
export function toggleType(chosen: readonly string[], type: string) {
  const before = chosen.filter((one) => one !== ALL);
  const after = before.includes(type) ? before.filter((one) => one !== type) : [...before, type];
  return type === ALL || after.length === 0 || after.length === TYPES ? [ALL] : after;
}

/** As the lists are asked for it. */
export const filterOf = ({ placeTypes, reserveTypes }: PlaceSelection) => ({
  placeTy: placeTypes.join(','),
  resveTy: reserveTypes.join(','),
});
