// Cards of the pick board, a notice, the long picture on a product's page.
import { C, at, box, circle, text } from '../../scripts/pictures/base.mjs';
import { hats } from '../../scripts/pictures/characters.mjs';

import { atHome } from './atHome.mjs';
import { darker, lighter, pick, shadow } from './depth.mjs';
import { activity, arrange } from './activities.mjs';
import { outdoors, tree } from './outdoors.mjs';
import { kid } from './people.mjs';
import { product } from './products.mjs';
import { stage } from './rooms.mjs';
import { bag, friend, left, toy } from './signs.mjs';
import * as things from './things.mjs';

/** The screen writes the title of a card in white over its lower part. */
const picks = {
  1: (w, h) => activity(w, h, 'touch', 3),
  2: (w, h) =>
    outdoors(w, h, 0) +
    arrange(w, h, [
      [0.42, 0.88, 1.5, bag(C.red), 54],
      [0.68, 0.9, 1, kid(1, { pose: 'up', mood: 'laugh' })],
      [0.2, 0.92, 1.3, things.books(2), 34],
    ]),
  3: (w, h) =>
    outdoors(w, h, 1, 'summer') +
    arrange(w, h, [
      [0.22, 0.72, 1.7, tree(C.greenDeep), 0],
      [0.82, 0.74, 1.9, tree('#5fd3a6'), 0],
      [0.5, 0.8, 1.05, things.buddy('cloud', { pose: 'up', mood: 'laugh' })],
      [0.26, 0.87, 1, things.buddy('peak', { pose: 'wave', mood: 'happy', hat: hats.explorer })],
      [0.76, 0.88, 1, kid(5, { pose: 'wave', mood: 'laugh', hat: hats.explorer })],
    ]),
  4: (w, h) => activity(w, h, 'nap', 2),
  5: (w, h) =>
    stage(w, h, 1) +
    arrange(w, h, [
      [0.5, 0.78, 2.1, things.gift(C.blue), 42],
      [0.22, 0.9, 1, things.buddy('star', { pose: 'up', mood: 'laugh' })],
      [0.8, 0.9, 1, things.buddy('flower', { pose: 'up', mood: 'happy' })],
    ]),
};

export const pickCard = (w, h, n) => (picks[n] ?? picks[5])(w, h);

/** A notice about new opening hours. */
export const openingHours = (w, h) =>
  at(
    0,
    0,
    w / 600,
    box(0, 0, 600, (600 * h) / w, 0, '#e8efff') +
      circle(520, 190, 150, '#ffffff', 'opacity="0.5"') +
      text(36, 62, 32, C.blueDeep, '새 이용 시간', left) +
      [
        ['평일', '10:00 ~ 18:00', C.blue],
        ['토요일', '10:00 ~ 15:00', C.green],
        ['일/공휴일', '쉬어요', C.red],
      ]
        .map(
          ([a, b, c], i) =>
            box(36, 86 + i * 50, 330, 42, 21, '#ffffff') +
            box(36, 86 + i * 50, 112, 42, 21, c) +
            text(92, 114 + i * 50, 20, '#ffffff', a) +
            text(258, 115 + i * 50, 23, C.ink, b),
        )
        .join('') +
      toy('yelu_time_keeper', 392, 56, 0.95) +
      friend('yelu', 520, 232, 130, { pose: 'wave', mood: 'happy' }),
  );

/** The long picture on a product's page: its name, the product, and children playing with it. */
export function productStory(w, h, n, title) {
  const c = pick([C.blue, C.red, '#2aa67c', C.purple, '#e0699a'], n);
  const panel = (y, high, colour, body) => box(0, y, w, high, 0, colour) + body;
  const long = h > w * 2;
  const picture = (y, body) =>
    `<svg x="${w * 0.07}" y="${y}" width="${w * 0.86}" height="${w * 0.645}" viewBox="0 0 800 600">${body}</svg>` +
    box(w * 0.07, y, w * 0.86, w * 0.645, 18, 'none', 'stroke="#ffffff" stroke-width="10"');
  return (
    panel(
      0,
      w * 1.02,
      lighter(c, 0.82),
      circle(w / 2, w * 0.6, w * 0.36, '#ffffff', 'opacity="0.6"') +
        text(w / 2, w * 0.13, w * 0.07, darker(c, 0.25), title) +
        text(w / 2, w * 0.2, w * 0.036, darker(c, 0.1), '작은 손으로 만나는 큰 놀이') +
        at(w / 2, w * 0.88, w / 265, shadow(6, 1, 96, 0.15) + product(n)),
    ) +
    panel(w * 1.02, h - w * 1.02, '#fffaf0', '') +
    (long
      ? [
          ['쥐고 굴려요', activity(800, 600, 'ballpit', 1)],
          ['물에서도 놀아요', activity(800, 600, 'bath', 2)],
          ['차곡차곡 쌓아요', atHome(800, 600, n, 2)],
        ]
          .map(
            ([s, body], i) =>
              text(w / 2, w * (1.15 + i * 0.93), w * 0.06, darker(c, 0.25), s) + picture(w * (1.2 + i * 0.93), body),
          )
          .join('')
      : picture(w * 1.06, atHome(800, 600, n, n % 3 ? n : n + 1)))
  );
}
