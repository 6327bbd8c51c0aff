// Cards, stickers and books of the mall, by product number.
import { C, at, box, circle, line, oval, shape, sparkle, star, text } from '../../scripts/pictures/base.mjs';
import { stand } from '../../scripts/pictures/characters.mjs';

import { darker, lighter, pick, polygon } from './depth.mjs';

export const paperGoods = {
  1015: () => {
    const card = (c, body, turn) =>
      at(
        0,
        10,
        1,
        at(
          0,
          -84,
          1,
          box(-30, -42, 62, 86, 10, '#27304f', 'opacity="0.12"') +
            box(-32, -45, 62, 86, 10, '#ffffff') +
            box(-25, -38, 48, 60, 7, c) +
            body +
            line('M-12 31H12', '#c9d2ea', 4),
        ),
        turn,
      );
    return (
      card(
        lighter(C.green, 0.4),
        [-14, 0, 14].map((x) => line(`M${x} 12V-6M${x + 6} 14V-10`, C.greenDeep, 3.4)).join(''),
        -36,
      ) +
      card(
        lighter(C.pink, 0.4),
        [-12, 2, 16].map((x) => [-26, -12, 2].map((y) => circle(x - 2, y + 3, 4.6, C.pinkDeep)).join('')).join(''),
        -12,
      ) +
      card(
        lighter(C.blue, 0.5),
        line('M-18-22Q-9-30 0-22T18-22M-18-8Q-9-16 0-8T18-8M-18 6Q-9-2 0 6T18 6', C.blue, 4),
        12,
      ) +
      card(lighter(C.yellow, 0.4), star(-1, -8, 18, C.yellowDeep), 36)
    );
  },
  1020: () =>
    at(
      0,
      -72,
      1,
      box(-56, -66, 116, 140, 10, '#27304f', 'opacity="0.12"') +
        box(-60, -72, 116, 140, 10, '#ffffff') +
        text(-2, -50, 15, C.blue, '참 잘했어요') +
        ['yelu', 'peak', 'flower', 'cloud', 'block', 'star']
          .map((name, i) =>
            at(
              -32 + (i % 2) * 60,
              -14 + Math.floor(i / 2) * 37,
              1,
              circle(0, 0, 17.5, pick(['#e4eaff', '#fff3cf', '#ffe6ef'], i)) +
                stand(name, 0, 14, 29, { legs: false, pose: 'none', mood: i % 2 ? 'happy' : 'smile' }),
            ),
          )
          .join(''),
      -5,
    ) + at(70, -22, 1, circle(0, 0, 22, '#27304f22') + circle(-2, -3, 22, '#ffffff') + star(-2, -3, 14, C.red), 12),
  1031: () =>
    book(
      '#3a9c78',
      box(-40, -52, 84, 84, 6, '#d8f6ea') +
        [-24, 2, 28]
          .map(
            (x, i) =>
              shape(`M${x - 15} 22L${x}-${24 + i * 4} ${x + 15} 22Z`, pick(['#5fd3a6', C.greenDeep, C.green], i)) +
              box(x - 2.5, 22, 5, 9, 1, '#b9835a'),
          )
          .join('') +
        at(2, 31, 0.32, stand('cloud', 0, 0, 110, { pose: 'wave', mood: 'happy' })) +
        circle(26, -38, 7, C.yellow),
      '숲속 그림책',
    ),
  1032: () =>
    book(
      '#5b6fb0',
      box(-40, -52, 84, 84, 6, '#39457d') +
        circle(16, -24, 15, '#ffe9a8') +
        circle(9, -28, 13, '#39457d') +
        [-26, -10, 30].map((x, i) => sparkle(x, -36 + i * 14, 4.5, '#ffffff')).join('') +
        oval(0, 30, 38, 12, '#6f7fc4') +
        at(-14, 29, 0.3, stand('peak', 0, 0, 110, { mood: 'sleep' })),
      '달밤 이야기',
    ),
};

/** A standing picture book with its cover towards the reader. */
function book(colour, cover, title) {
  return at(
    0,
    -72,
    1,
    polygon(
      [
        [54, -76],
        [68, -84],
        [68, 60],
        [54, 70],
      ],
      '#f1ede2',
    ) +
      polygon(
        [
          [-50, -76],
          [-36, -84],
          [68, -84],
          [54, -76],
        ],
        darker(colour, 0.2),
      ) +
      box(-54, -76, 110, 148, 6, colour) +
      box(-54, -76, 11, 148, 5, darker(colour, 0.25)) +
      cover +
      text(4, 56, 17, '#ffffff', title),
  );
}
