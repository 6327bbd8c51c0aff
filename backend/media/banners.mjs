// Banners of the home screen: 390 x 275 for those at the top, 390 x 116 for those further down. The screen shows its
// logo over the upper left corner and the page dots over the lower left one.
import { C, at, box, circle, oval, sparkle, star, text, vGrad } from '../../scripts/pictures/base.mjs';
import { hats } from '../../scripts/pictures/characters.mjs';
import { cloud, confetti } from '../../scripts/pictures/scenes.mjs';

import { shadow } from './depth.mjs';
import { tree } from './outdoors.mjs';
import { kid } from './people.mjs';
import { bag, ballot, friend, left, toy, words } from './signs.mjs';

const wide = (colours, deco, lines, body) => {
  const [g, fill] = vGrad(...colours);
  return (
    g +
    box(0, 0, 390, 275, 0, fill) +
    deco +
    words(24, 124, 31, '#ffffff', lines.slice(0, 2)) +
    text(24, 197, 14.5, '#ffffff', lines[2], left) +
    body
  );
};

const strip = (colours, lines, body, ink = '#ffffff') => {
  const [g, fill] = vGrad(...colours);
  return (
    g +
    box(0, 0, 390, 116, 0, fill) +
    circle(318, 92, 92, '#ffffff', 'opacity="0.18"') +
    circle(318, 92, 62, '#ffffff', 'opacity="0.2"') +
    text(22, 42, 21, ink, lines[0], left) +
    text(22, 67, 15, ink, lines[1], left) +
    body
  );
};

const hills = (a, b) => oval(90, 292, 250, 70, a) + oval(330, 296, 220, 84, b);

const banners = {
  1: () =>
    wide(
      ['#5b86ff', '#a9c1ff'],
      cloud(214, 60, 1.7, '#ffffff66') + cloud(350, 44, 1.2, '#ffffff66') + hills('#8fe0bb', '#74d3a7'),
      ['장바구니 속', '봄 준비', '아이와 고른 놀이를 담아 두세요'],
      friend('yelu', 322, 250, 128, { pose: 'side', mood: 'laugh' }) +
        at(242, 254, 0.72, shadow(0, 2, 52) + bag(C.red)) +
        at(270, 190, 0.5, star(0, 0, 20, C.yellow)) +
        sparkle(366, 120, 8, '#ffffff'),
    ),
  2: () =>
    wide(
      ['#ff7d6b', '#ffc39a'],
      at(200, 0, 1, confetti(190, 130, 30, 4, ['#ffffff', C.yellow, '#ffffff', C.blue])) + hills('#ffe3bf', '#fff0d6'),
      ['가족 놀이', '한마당', '이번 주말, 온 가족이 함께해요'],
      friend('flower', 228, 246, 84, { pose: 'wave', mood: 'happy' }) +
        friend('block', 352, 248, 92, { pose: 'up', mood: 'laugh' }) +
        friend('peak', 290, 258, 112, { pose: 'up', mood: 'laugh', hat: hats.party }),
    ),
  3: () =>
    wide(
      ['#26b98a', '#a5ecd0'],
      circle(330, 62, 26, '#ffe08a') +
        cloud(268, 76, 1.5, '#ffffffaa') +
        hills('#7fdcb3', '#5fcf9f') +
        at(214, 246, 0.62, tree('#ffb3cc')),
      ['오늘도 신나게', '옐루옐루!', '뛰고 웃고 노래해요'],
      friend('cloud', 262, 252, 92, { pose: 'up', mood: 'laugh' }) +
        friend('star', 340, 258, 112, { pose: 'wave', mood: 'happy' }),
    ),
  4: () =>
    strip(
      ['#7c5cf0', '#a48cff'],
      ['최애 교구에 투표해요', '우리 아이의 한 표를 기다려요'],
      at(296, 108, 0.68, ballot) + friend('yelu', 354, 110, 72, { pose: 'up', mood: 'laugh' }),
    ),
  5: () =>
    strip(
      ['#ffd25e', '#ffe6a3'],
      ['첫 수업, 함께 걸어요', '처음 만나는 가족을 환영해요'],
      friend('peak', 300, 108, 72, { pose: 'wave', mood: 'happy' }) +
        at(354, 108, 0.62, shadow(0, 0, 28) + kid(1, { pose: 'wave', mood: 'laugh' })),
      '#5a3d12',
    ),
  6: () =>
    strip(
      ['#3d66f2', '#7d9bff'],
      ['무엇이 가장 좋아요?', '투표하고 작은 선물도 받아요'],
      toy('yelu_ball', 258, 46, 0.6) + toy('yelu_mic', 304, 30, 0.52) + toy('yelu_time_keeper', 332, 52, 0.54),
    ),
  7: () =>
    strip(
      ['#ff8db4', '#ffb9d0'],
      ['친구와 함께 오세요', '둘이 놀면 즐거움도 두 배'],
      friend('flower', 296, 108, 76, { pose: 'side', mood: 'happy' }) +
        friend('block', 352, 108, 78, { pose: 'wave', mood: 'laugh' }),
    ),
};

export const banner = (w, h, n) => at(0, 0, w / 390, (banners[n] ?? banners[3])());
