// Finds texts that can't be read because they have the colour of their background.
import { phone } from './engine.js';
import { drawnViews, contains, piecesOf } from './geometry.js';

/** React Native passes a colour as one number, ARGB. */
export function toRgba(value) {
  const [a, r, g, b] = [24, 16, 8, 0].map((bits) => (value >>> bits) & 255);
  return { a: a / 255, r, g, b };
}
const WHITE = { r: 255, g: 255, b: 255 };
/** The smallest readable difference, of 255. It is low because some texts are pale on purpose. */
const READABLE_DIFFERENCE = 12;

/** The background colour at a point; undefined for images, gradients and transparent colours. */
function backgroundAt(below, x, y) {
  for (const { node, frame, opacity } of below) {
    const { backgroundColor, experimental_backgroundImage: gradient } = node.props;
    if (!opacity || !contains(frame, x, y)) continue;
    if (gradient?.length || /Image|Lottie|Video|WebView/.test(node.name)) return undefined;
    const colour = typeof backgroundColor === 'number' && toRgba(backgroundColor);
    if (colour && colour.a > 0.9) return colour;
    if (colour && colour.a > 0.1) return undefined;
  }
  return WHITE;
}

phone.unreadableTexts = () => {
  const views = drawnViews();
  return views.flatMap((view, index) => {
    if (view.node.name !== 'RCTText' || view.opacity < 0.5) return [];
    const below = views.slice(0, index + 1).reverse();
    return piecesOf(view)
      .filter(({ run, words, frame }) => {
        const { a, ...own } = toRgba(run.color ?? 0xff000000);
        const ground =
          words.trim() && a && backgroundAt(below, (frame.left + frame.right) / 2, (frame.top + frame.bottom) / 2);
        return ground && ['r', 'g', 'b'].every((part) => Math.abs(own[part] - ground[part]) < READABLE_DIFFERENCE);
      })
      .map(({ words }) => words);
  });
};
