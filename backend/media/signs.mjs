// What banners and posters share: lines of words, friends with their shadow, a few signs.
import { C, at, box, circle, heart, line, oval, shape, star, text } from '../../scripts/pictures/base.mjs';
import { stand } from '../../scripts/pictures/characters.mjs';
import { toys } from '../../scripts/pictures/toys.mjs';

import { block, darker } from './depth.mjs';

export const left = 'style="text-anchor:start"';

export const words = (x, y, size, colour, lines, more = left) =>
  lines.map((s, i) => text(x, y + i * size * 1.24, size, colour, s, more)).join('');

export const friend = (name, x, y, size, options) =>
  oval(x, y, size * 0.3, size * 0.045, '#27304f', 'opacity="0.15"') + stand(name, x, y, size, options);

/** The toys of the vote, each 100 x 100 from its upper left corner. */
export const toy = (name, x, y, s) => at(x, y, s, toys[name]());

export const ballot =
  block(104, 74, C.blue, { d: 30 }) +
  box(-34, -90, 62, 7, 3.5, '#1f3aa8') +
  at(-2, -112, 1, box(-22, -22, 44, 44, 4, '#ffffff') + heart(0, 0, 22, C.red), 8) +
  star(-8, -34, 18, '#ffffff');

export const bag = (c) =>
  line('M-22-70V-84A22 22 0 0 1 22-84V-70', darker(c, 0.2), 8) +
  shape('M-46-74H46L54-4Q55 4 46 4H-46Q-55 4-54-4Z', c) +
  circle(-13, -42, 4, '#ffffff') +
  circle(13, -42, 4, '#ffffff') +
  line('M-10-28Q0-18 10-28', '#ffffff', 4);

export const camera =
  box(-46, -64, 92, 64, 14, C.ink) +
  box(-18, -76, 36, 16, 6, C.ink) +
  circle(0, -32, 23, '#ffffff') +
  circle(0, -32, 16, C.blue) +
  circle(-5, -37, 5, '#ffffff') +
  circle(33, -52, 4, C.yellow);
