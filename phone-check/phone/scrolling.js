// Scrolling, which ends where the content does.
import { boxOf, offsetOf } from './layout.js';
import { tell } from './reanimated.js';
import { afterChanges, changes, deliver, laidOut } from './tree.js';

export const scrolls = ({ name }) => /ScrollView$/.test(name);

function sizesOf(node) {
  const { width, height } = boxOf(node);
  const inner = node.children.map(boxOf);
  const content = {
    width: Math.max(0, ...inner.map((box) => box.x + box.width)),
    height: Math.max(0, ...inner.map((box) => box.y + box.height)),
  };
  return { frame: { width, height }, content };
}
const between = (value, most) => Math.max(0, Math.min(value, most));
/** The nearest place that it can be scrolled to. */
function reachable(node, { x, y }) {
  const { frame, content } = sizesOf(node);
  return { x: between(x, content.width - frame.width), y: between(y, content.height - frame.height) };
}

/** A finger lets go of pages only where one begins. */
function pageAt(node, { x, y }) {
  const { width, height } = boxOf(node);
  return { x: Math.round(x / width) * width || 0, y: Math.round(y / height) * height || 0 };
}

function report(node, names) {
  const { frame, content } = sizesOf(node);
  const event = {
    contentOffset: offsetOf(node),
    contentSize: content,
    layoutMeasurement: frame,
    contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
    velocity: { x: 1, y: 1 },
    zoomScale: 1,
    responderIgnoreScroll: true,
  };
  for (const name of names) {
    tell(node.tag, `on${name}`, event);
    deliver(node, `top${name}`, event);
  }
}

const BY_FINGER = ['ScrollBeginDrag', 'Scroll', 'ScrollEndDrag', 'MomentumScrollBegin', 'Scroll', 'MomentumScrollEnd'];
/** Scrolls a view as far as it goes; true when it has moved. */
export function scrollTo(node, to, names = BY_FINGER) {
  laidOut();
  const before = offsetOf(node);
  const now = reachable(node, names === BY_FINGER && node.props.pagingEnabled ? pageAt(node, to) : to);
  boxOf(node).offset = now;
  changes();
  report(node, names);
  return Math.abs(now.x - before.x) + Math.abs(now.y - before.y) > 0.5;
}

/** Views that have become smaller, or hold less, can't stay scrolled as far as before. */
afterChanges((moved) => {
  for (const node of new Set(moved.flatMap((one) => [one, one.parent]))) {
    if (!boxOf(node).offset) continue;
    const { x, y } = offsetOf(node);
    const now = reachable(node, { x, y });
    if (now.x !== x || now.y !== y) scrollTo(node, now, ['Scroll']);
  }
});
