// Whether words can be told from what lies behind them.
import { phone } from './engine.js';
import { drawn, holds, piecesOf } from './places.js';

/** Colours come as one number. */
export function partsOf(value) {
  const [a, r, g, b] = [24, 16, 8, 0].map((bits) => (value >>> bits) & 255);
  return { a: a / 255, r, g, b };
}
const WHITE = { r: 255, g: 255, b: 255 };
/** So much at least they must differ, of 255; faint words are meant to be. */
const LEAST = 12;

/** The colour below a point; undefined where a picture is. */
function groundAt(below, x, y) {
  for (const { node, frame, opacity } of below) {
    const { backgroundColor, experimental_backgroundImage: gradient } = node.props;
    if (!opacity || !holds(frame, x, y)) continue;
    if (gradient?.length || /Image|Lottie|Video|WebView/.test(node.name)) return undefined;
    const colour = typeof backgroundColor === 'number' && partsOf(backgroundColor);
    if (colour && colour.a > 0.9) return colour;
    if (colour && colour.a > 0.1) return undefined;
  }
  return WHITE;
}

/** Words in the colour of their ground. */
phone.unreadable = () => {
  const views = drawn();
  return views.flatMap((view, index) => {
    if (view.node.name !== 'RCTText' || view.opacity < 0.5) return [];
    const below = views.slice(0, index + 1).reverse();
    return piecesOf(view)
      .filter(({ run, words, frame }) => {
        const { a, ...own } = partsOf(run.color ?? 0xff000000);
        const ground =
          words.trim() && a && groundAt(below, (frame.left + frame.right) / 2, (frame.top + frame.bottom) / 2);
        return ground && ['r', 'g', 'b'].every((part) => Math.abs(own[part] - ground[part]) < LEAST);
      })
      .map(({ words }) => words);
  });
};
