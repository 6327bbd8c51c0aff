// Scrolls views, at most to the end of their content.
import { boxOf, scrollOffsetOf } from './layout.js';
import { notifyHandlers } from './reanimated.js';
import { afterLayout, scheduleLayout, dispatchEvent, currentLayout } from './tree.js';

export const isScrollView = ({ name }) => /ScrollView$/.test(name);

function sizesOf(node) {
  const { width, height } = boxOf(node);
  const inner = node.children.map(boxOf);
  const content = {
    width: Math.max(0, ...inner.map((box) => box.x + box.width)),
    height: Math.max(0, ...inner.map((box) => box.y + box.height)),
  };
  return { frame: { width, height }, content };
}
const clamp = (value, most) => Math.max(0, Math.min(value, most));
/** The nearest offset within the content. */
function clampOffset(node, { x, y }) {
  const { frame, content } = sizesOf(node);
  return { x: clamp(x, content.width - frame.width), y: clamp(y, content.height - frame.height) };
}

/** The start of the nearest page, where a view with pages stops after a drag. */
function nearestPage(node, { x, y }) {
  const { width, height } = boxOf(node);
  return { x: Math.round(x / width) * width || 0, y: Math.round(y / height) * height || 0 };
}

function sendScrollEvents(node, names) {
  const { frame, content } = sizesOf(node);
  const event = {
    contentOffset: scrollOffsetOf(node),
    contentSize: content,
    layoutMeasurement: frame,
    contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
    velocity: { x: 1, y: 1 },
    zoomScale: 1,
    responderIgnoreScroll: true,
  };
  for (const name of names) {
    notifyHandlers(node.tag, `on${name}`, event);
    dispatchEvent(node, `top${name}`, event);
  }
}

const DRAG_EVENTS = [
  'ScrollBeginDrag',
  'Scroll',
  'ScrollEndDrag',
  'MomentumScrollBegin',
  'Scroll',
  'MomentumScrollEnd',
];
/** Scrolls a view to an offset, or as near as possible. True if it has moved. */
export function scrollTo(node, to, names = DRAG_EVENTS) {
  currentLayout();
  const before = scrollOffsetOf(node);
  const now = clampOffset(node, names === DRAG_EVENTS && node.props.pagingEnabled ? nearestPage(node, to) : to);
  boxOf(node).offset = now;
  scheduleLayout();
  sendScrollEvents(node, names);
  return Math.abs(now.x - before.x) + Math.abs(now.y - before.y) > 0.5;
}

/** After a layout, scrolls views back that are now beyond the end of their content. */
afterLayout((moved) => {
  for (const node of new Set(moved.flatMap((one) => [one, one.parent]))) {
    if (!boxOf(node).offset) continue;
    const { x, y } = scrollOffsetOf(node);
    const now = clampOffset(node, { x, y });
    if (now.x !== x || now.y !== y) scrollTo(node, now, ['Scroll']);
  }
});
