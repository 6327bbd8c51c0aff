// How far everything that scrolls has been scrolled, which ends where its content does.
import { boxOf } from './layout.js';
import { tell } from './reanimated.js';
import { changes, deliver, laidOut, mounted } from './tree.js';

const offsets = new Map();
const START = { x: 0, y: 0 };
export const offsetOf = ({ tag }) => offsets.get(tag) ?? START;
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
  offsets.set(node.tag, now);
  changes();
  report(node, names);
  return Math.abs(now.x - before.x) + Math.abs(now.y - before.y) > 0.5;
}

/** Views that have become smaller, or hold less, can't stay scrolled as far as before. */
export function keepWithinEnds(moved) {
  const concerned = new Set(moved.flatMap((node) => [node, node.parent]).map((node) => node?.tag));
  for (const tag of [...offsets.keys()]) {
    const node = mounted.get(tag);
    if (!node) offsets.delete(tag);
    else if (concerned.has(tag)) {
      const { x, y } = offsetOf(node);
      const now = reachable(node, { x, y });
      if (now.x !== x || now.y !== y) scrollTo(node, now, ['Scroll']);
    }
  }
}
