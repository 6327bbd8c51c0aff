// The products of the mall, one drawing each by its number. They stand on (0, 0), up to about 150 high and 180 wide.
import { C, at, box, circle, heart, line, oval, shape, sparkle, star } from '../../scripts/pictures/base.mjs';

import { blocks } from './blocks.mjs';
import { paperGoods } from './paperGoods.mjs';
import { block, bright, darker, lighter, pick, polygon, shadow } from './depth.mjs';
import { around, cube, cylinder, smile, wood } from './solids.mjs';
import { note, teddy, touchBall, xylophone } from './things.mjs';

const drawings = {
  ...blocks,
  ...paperGoods,
  1001: () =>
    [
      [-52, 0, 3],
      [0, 2, 0],
      [52, 0, 1],
      [-27, -40, 4],
      [27, -40, 2],
      [0, -78, 5],
    ]
      .map(([x, y, n]) => at(x, y, 1, touchBall(n, 27)))
      .join(''),
  1005: () =>
    at(0, 0, 1, block(146, 104, '#d99a5b', { d: 24, r: 8 })) +
    [0, 1].map((i) => box(-70, -94 + i * 46, 132, 40, 6, '#f0bd7e') + circle(-4, -74 + i * 46, 6, C.yellow)).join('') +
    box(-77, -108, 146, 9, 4, '#f6d3a2') +
    at(
      -4,
      -104,
      1.1,
      shape('M-24 0L-28-30-13-18 0-36 13-18 28-30 24 0Z', C.yellow) +
        circle(0, -10, 5, C.red) +
        circle(-28, -31, 4, C.yellowDeep) +
        circle(28, -31, 4, C.yellowDeep) +
        circle(0, -37, 4, C.yellowDeep),
    ) +
    sparkle(64, -132, 11, C.yellow) +
    sparkle(-72, -128, 8, C.yellow),
  1007: () =>
    at(
      0,
      0,
      1.15,
      [-14, 14]
        .map(
          (x) =>
            oval(x, -104, 9, 26, '#fbe9dc', `transform="rotate(${x * 0.8} ${x} -104)"`) +
            oval(x, -102, 4.5, 17, '#ffb9cc', `transform="rotate(${x * 0.8} ${x} -102)"`),
        )
        .join('') +
        teddy('#fbe0cc').replace(/<circle cx="-?20"[^>]*>/g, '') +
        shape('M-24-20Q0-30 24-20L30 0Q0 8-30 0Z', C.blue) +
        star(0, -9, 6, '#ffffff'),
    ),
  1008: () =>
    at(
      0,
      0,
      1,
      box(-72, -132, 152, 130, 12, darker(wood, 0.2)) +
        box(-78, -136, 152, 132, 12, wood) +
        box(-70, -128, 136, 116, 8, '#fff3dc'),
    ) +
    at(
      -38,
      -96,
      1,
      around(8, 17, (x, y) => circle(x, y, 5, C.red)) + circle(0, 0, 17, C.red) + circle(0, 0, 6, '#ffffff'),
    ) +
    at(
      -8,
      -76,
      1,
      around(8, 13, (x, y) => circle(x, y, 4, C.blue)) + circle(0, 0, 13, C.blue) + circle(0, 0, 4.5, '#ffffff'),
    ) +
    line('M14-110H58M14-92H58', '#b98a55', 4) +
    [20, 32, 50].map((x, i) => circle(x, -110, 7, bright[i + 1])).join('') +
    [26, 44, 54].map((x, i) => circle(x, -92, 7, bright[i + 3])).join('') +
    box(-60, -52, 46, 32, 6, C.green) +
    circle(-22, -36, 4, '#ffffff') +
    box(4, -66, 54, 46, 8, C.yellow) +
    smile(31, -42, 2.6),
  1009: () =>
    line('M-74-8Q0 18 74-8', '#c98a4b', 12) +
    line('M-38-4L-30-46M38-4L30-46', '#d99a5b', 12) +
    shape(
      'M-46-52C-48-82-20-84 0-78 22-74 26-100 34-116 42-136 74-128 80-104 84-90 70-84 60-88 56-60 52-42 36-40H-30C-42-40-46-46-46-52Z',
      wood,
    ) +
    shape('M-46-52C-30-44 20-44 48-56 44-44 42-41 36-40H-30C-42-40-46-46-46-52Z', darker(wood, 0.2), 'opacity="0.5"') +
    line('M34-124Q16-112 16-84', C.red, 13) +
    line('M-46-66Q-66-64-64-40', C.red, 9) +
    shape('M40-126L44-142 54-128Z', wood) +
    circle(61, -110, 4, C.ink) +
    line('M70-95Q74-93 76-97', C.ink, 2.4) +
    oval(62, -99, 5, 3.2, '#ff8d8d', 'opacity="0.6"') +
    shape('M-22-82Q0-70 14-80L18-58Q-4-50-26-58Z', C.blue) +
    star(-4, -67, 7, C.yellow),
  1016: () =>
    cube(
      -8,
      0,
      C.purple,
      96,
      circle(0, 4, 27, darker(C.purple, 0.3)) +
        [-14, 0, 14].map((x) => [-10, 4, 18].map((y) => circle(x, y, 4.4, lighter(C.purple, 0.6))).join('')).join(''),
    ) +
    box(-48, -90, 18, 8, 4, C.yellow) +
    at(-46, -126, 1, note(C.red)) +
    at(8, -134, 0.8, note(C.blue)) +
    cylinder(74, 0, 26, 40, C.yellow) +
    cylinder(-84, 0, 24, 34, C.green),
  1018: () => at(0, 4, 1.3, xylophone()),
  1019: () =>
    line('M-82-20C-66-96-24-20 0-62 24-110 58-60 82-96', '#c98a4b', 5) +
    [
      [-74, -50, C.red],
      [-52, -64, C.yellow],
      [-28, -48, C.blue],
      [-4, -58, C.green],
      [18, -84, C.pink],
      [44, -82, C.orange],
    ]
      .map(([x, y, c], i) =>
        i % 2
          ? at(x, y + 14, 1, block(26, 26, c, { d: 7 }))
          : circle(x, y, 15, c) +
            oval(x - 5, y - 6, 5, 3, '#ffffff', 'opacity="0.5"') +
            circle(x, y, 3, darker(c, 0.4)),
      )
      .join('') +
    circle(-30, -6, 12, C.purple) +
    circle(34, -10, 13, C.yellow) +
    cube(66, 0, C.red, 24),
  1021: () =>
    at(0, -58, 1, box(-82, -52, 172, 110, 14, darker(wood, 0.2)) + box(-86, -58, 172, 110, 14, wood)) +
    [
      [
        -50,
        -78,
        circle(0, 2, 19, C.red) +
          line('M0-16Q2-24 8-25', '#7b5330', 4) +
          shape('M2-18Q12-30 20-20 12-12 2-18Z', C.green),
      ],
      [
        0,
        -78,
        shape('M-20-6Q0 26 20-6 8 4 0 4-8 4-20-6Z', C.yellow, 'transform="scale(1.15)"') +
          box(-26, -12, 7, 8, 3, '#7b5330'),
      ],
      [50, -78, circle(0, 3, 18, C.orange) + shape('M0-14Q9-26 18-18 10-10 0-14Z', C.green)],
      [
        -50,
        -30,
        shape('M-13-10H13L0 22Z', C.orange) +
          [-7, 0, 7].map((x) => line(`M${x * 0.6}-11L${x * 1.4}-21`, C.green, 4.5)).join(''),
      ],
      [
        0,
        -30,
        [-9, 1, 11].map((x) => circle(x, -2, 8, C.purple)).join('') +
          circle(-4, 9, 8, C.purple) +
          circle(6, 9, 8, C.purple) +
          line('M1-10V-19', C.green, 4),
      ],
      [50, -30, heart(0, 3, 37, C.pink) + shape('M0-12L-11-20 0-16 11-20Z', C.green)],
    ]
      .map(([x, y, body]) =>
        at(
          x,
          y,
          1,
          oval(0, 4, 24, 22, darker(wood, 0.16)) + body + circle(0, 2, 5, '#ffffff') + circle(-1, 1, 3, '#dfe3ee'),
        ),
      )
      .join(''),
};

/** The drawing alone. */
export const product = (no) => (drawings[no] ?? drawings[1002])();

// wall, table
const grounds = [
  ['#eaf0ff', '#d6e0ff'],
  ['#fff1d9', '#ffe3b5'],
  ['#e4f7ef', '#caeedd'],
  ['#ffe9ef', '#ffd5e0'],
  ['#f0eaff', '#e0d6ff'],
];

/** The product on a table in soft light, as a shop shows it. */
export function productPhoto(w, h, no) {
  const [wall, tableTop] = pick(grounds, no);
  const y = h * 0.66;
  const s = Math.min(w, h) / 218;
  return (
    box(0, 0, w, h, 0, wall) +
    circle(w * 0.5, h * 0.45, w * 0.4, '#ffffff', 'opacity="0.4"') +
    circle(w * 0.5, h * 0.45, w * 0.3, '#ffffff', 'opacity="0.45"') +
    box(0, y, w, h - y, 0, tableTop) +
    polygon(
      [
        [0, y],
        [w * 0.46, y],
        [w * 0.2, h],
        [0, h],
      ],
      '#ffffff',
      'opacity="0.26"',
    ) +
    at(w / 2, h * 0.81, s, shadow(6, 1, 88, 0.11) + product(no))
  );
}
