import { nth } from '../helpers';
import { elsewhere, metresPerDegree, middle, parks, river, streets, unknownPlace, type Point } from '../seed/town';

export type Address = { address: string; zip: string; code: string; la: number; lo: number };

const metresBetweenHouses = 16;
const townRadius = 1000;
const cityRadius = 5000;

const distance = ([x, y]: Point, [x2, y2]: Point) => Math.hypot(x2 - x, y2 - y);
const toPoint = (la: number, lo: number): Point => [
  (lo - middle.lo) * metresPerDegree.lo,
  (la - middle.la) * metresPerDegree.la,
];
const toPosition = ([x, y]: Point) => ({
  la: Number((middle.la + y / metresPerDegree.la).toFixed(6)),
  lo: Number((middle.lo + x / metresPerDegree.lo).toFixed(6)),
});

/** Points along a line, at equal distances. */
function pointsAlong(line: Point[], step: number) {
  const points: Point[] = [];
  let left = step;
  line.forEach((end, i) => {
    const start = line[i - 1];
    if (!start) return;
    const length = distance(start, end);
    for (; left <= length; left += step) {
      const share = left / length;
      points.push([start[0] + (end[0] - start[0]) * share, start[1] + (end[1] - start[1]) * share]);
    }
    left -= length;
  });
  return points;
}

const houses = streets.flatMap(({ name, code, line }, street) =>
  pointsAlong(line, metresBetweenHouses).map((point, i): Address => ({
    address: `서울 관악구 ${name} ${i + 1}`,
    zip: `0${8700 + street * 6 + Math.floor(i / 60)}`,
    code,
    ...toPosition(point),
  })),
);
const lots = parks.map(({ at }, i): Address => ({
  address: `서울 관악구 신림동 산 ${i + 1}`,
  zip: `0${8800 + i}`,
  code: '1162010200',
  ...toPosition(at),
}));
const known: Address[] = [...houses, ...elsewhere];

/** The nearest address in the list that lies within `radius` metres. */
function nearest(point: Point, list: Address[], radius: number) {
  const metres = ({ la, lo }: Address) => distance(point, toPoint(la, lo));
  const [found] = list.filter((entry) => metres(entry) < radius).sort((one, other) => metres(one) - metres(other));
  return found;
}

/** The district and the address of a position. An address in a park has no postcode, and the river has no addresses. */
export function reverseGeocode(la: number, lo: number) {
  const point = toPoint(la, lo);
  const district = nearest(point, houses, townRadius) ?? nearest(point, elsewhere, cityRadius);
  if (pointsAlong(river.line, 10).some((water) => distance(point, water) < river.width / 2)) return { district };
  const park = parks.findIndex(
    ({ at, size }) => Math.hypot((point[0] - at[0]) / size[0], (point[1] - at[1]) / size[1]) < 1,
  );
  if (park >= 0) return { district, address: nth(lots, park).address };
  return { district, address: district?.address, zip: district?.zip };
}

const tidy = (text: string) => text.trim().replace(/\s+/g, ' ');

/** The address with exactly this text. */
export const findAddress = (text: string) => [...known, ...lots].find(({ address }) => address === tidy(text));

/**
 * Addresses that contain all the words, where a number must match from its first digit. Exact house numbers come first.
 */
export function searchAddresses(text: string) {
  const words = tidy(text).split(' ').filter(Boolean);
  const last = words.at(-1);
  if (!last) return [];
  const fits = (address: string) =>
    words.every((word) => (/^\d/.test(word) ? address.includes(` ${word}`) : address.includes(word)));
  const found = [...known, unknownPlace].filter(({ address }) => fits(address));
  const exact = found.filter(({ address }) => address.endsWith(` ${last}`));
  return [...exact, ...found.filter((entry) => !exact.includes(entry))];
}
