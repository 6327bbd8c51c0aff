// Touching a view as a person does: its middle, once it has been scrolled into sight.
import { height, host, later, phone, width } from './engine.js';
import { blur, fieldInUse, free, isOpen } from './keyboard.js';
import { boxOf, offsetOf } from './layout.js';
import { isEmpty, isShown, piecesOf, placeOf, touched, viewOf, within } from './places.js';
import { scrolls, scrollTo } from './scrolling.js';
import { deliver, mounted, textOf, visible } from './tree.js';

/** The components around a view with their places; the rows of a list, which have keys instead, are the same. */
export function componentsAround(node) {
  const names = [];
  for (let part = node.instance; part; part = part.return) {
    const type = part.type?.render ?? part.type?.type ?? part.type;
    if (typeof type === 'function') names.push(type.name + ((part.key === null && part.index) || ''));
  }
  return names;
}
const nameOf = (node) => (node.props.accessibilityLabel ?? (textOf(node) || node.name)).slice(0, 40);

/** The innermost view around one that takes its touches. */
function takerOf(node) {
  for (let part = node; part; part = part.parent) {
    const { onResponderGrant, onStartShouldSetResponder } = part.instance?.stateNode?.canonical?.currentProps ?? {};
    if (onResponderGrant && !scrolls(part) && onStartShouldSetResponder?.()) return part;
  }
  return undefined;
}
const isWithin = (node, outer) => Boolean(node) && (node.tag === outer?.tag || isWithin(node.parent, outer));

/** Words within a text have no place of their own, only where they are written. */
const textAround = (node) => (node.parent && !boxOf(node) ? textAround(node.parent) : node);
function frameOfWords(view, node) {
  const piece = piecesOf(view).find(({ run }) => isWithin(run.owner, node));
  return piece?.frame ?? view.frame;
}

/** The touch layer around an open popup. */
export const isAround = ({ props }) => props.testID === 'backdrop';

/** Where a finger aims at a view if other controls lie in its middle. */
const AIMS = [0.5, 0.3, 0.7, 0.05, 0.95];
/** So much of a control is enough to press it. */
const ENOUGH = 60;

/** Where a finger touches a view, and what it finds there; or why it can't. */
export function look(node) {
  const view = viewOf(textAround(node));
  if (!view) return { why: 'is gone' };
  const frame = view.node === node ? view.frame : frameOfWords(view, node);
  const [w, h] = [frame.right - frame.left, frame.bottom - frame.top];
  const at = `at ${[frame.left, frame.top].map(Math.round).join(', ')}, ${Math.round(w)} × ${Math.round(h)}`;
  if (isEmpty(frame)) return { why: `has no size, ${at}` };
  const seen = within(within(frame, view.clip), free());
  if (isEmpty(seen)) return { why: `stands where nobody can see it, ${at}` };
  const isCut = (size, whole) => size < Math.min(whole / 2, ENOUGH);
  if (isCut(seen.right - seen.left, w) || isCut(seen.bottom - seen.top, h)) return { why: `is cut off, ${at}` };

  const taker = takerOf(node);
  for (const down of AIMS)
    for (const across of AIMS) {
      const x = seen.left + across * (seen.right - seen.left);
      const y = seen.top + down * (seen.bottom - seen.top);
      const target = touched(x, y);
      const found = target && takerOf(target);
      if (target && found?.tag === taker?.tag) return { x, y, target };
      if (!isAround(node) && !isWithin(found, taker ?? node)) {
        const above = found ?? target;
        const parts = above && componentsAround(above).slice(0, 4).join(' < ');
        return { why: `lies below ${above ? `"${nameOf(above)}" (${parts})` : 'nothing'}, ${at}` };
      }
    }
  return { why: `is full of other controls, ${at}` };
}

/**
 * The smaller control that lies on all words of this one: nobody looks for it there, even where it could be scrolled
 * free. Bars at the edges are no surprise: rows go on below them.
 */
export function coverOf(control) {
  if (look(control).why?.startsWith('is cut')) return undefined;
  const words = textsIn(control).flatMap((text) => {
    const view = viewOf(text);
    return view ? piecesOf(view) : [];
  });
  const covers = words.map(({ frame }) => {
    const found = touched((frame.left + frame.right) / 2, (frame.top + frame.bottom) / 2);
    const taker = found && takerOf(found);
    return taker && !isWithin(taker, control) && surrounds(placeOf(control), placeOf(taker)) ? taker : undefined;
  });
  return covers.length && covers.every(Boolean) ? nameOf(covers[0]) : undefined;
}
const textsIn = (node) => (node.name === 'RCTText' ? [node] : node.children.flatMap(textsIn));
const surrounds = (outer, inner) =>
  inner.left >= outer.left && inner.right <= outer.right && inner.top >= outer.top && inner.bottom <= outer.bottom;

/** Scrolls whatever holds a view until that stands at this part of it; true when something has moved. */
function bring(node, part) {
  let has = false;
  for (let around = node.parent; around; around = around.parent) {
    if (!scrolls(around) || around.props.scrollEnabled === false) continue;
    const frame = placeOf(textAround(node));
    const room = placeOf(around);
    const by = (start, end, from, to) => (start + end) / 2 - (from + (to - from) * part);
    const { x, y } = offsetOf(around);
    const across = by(frame.left, frame.right, room.left, room.right);
    const down = by(frame.top, frame.bottom, room.top, Math.min(room.bottom, free().bottom));
    if (scrollTo(around, { x: x + across, y: y + down })) has = true;
  }
  return has;
}
/** Headers and floating buttons may cover a part of what scrolls. */
const PARTS = [0.5, 0.25, 0.75];

const says = (node, text) =>
  node.props.accessibilityLabel === text || (/^RCT(Virtual)?Text$/.test(node.name) && textOf(node) === text);
/** The last one drawn lies on top. */
phone.find = (text) => {
  const found = visible().filter((node) => says(node, text));
  return found.findLast((node) => isShown(viewOf(textAround(node)) ?? {})) ?? found.at(-1);
};
const targetOf = (target) => (typeof target === 'string' ? phone.find(target) : mounted.get(target.tag));
phone.isThere = (target) => Boolean(targetOf(target));

/** Scrolls to a view until a finger reaches it: true when it has to settle first, a text when nobody reaches it. */
phone.reach = (target, tries) => {
  const node = targetOf(target);
  if (!node) return `nothing to press: ${target}`;
  const { why } = look(node);
  if (!why) return false;
  if (isOpen) {
    blur(fieldInUse()); // whoever has typed closes the keyboard
    return true;
  }
  return (tries < PARTS.length && bring(node, PARTS[tries])) || why;
};

function tap({ x, y, target }) {
  const touch = { identifier: 0, pageX: x, pageY: y, locationX: 5, locationY: 5, target: target.tag, force: 1 };
  const send = (type, touches) => {
    const at = { ...touch, timestamp: host.now() };
    deliver(target, type, { ...at, touches, changedTouches: [at], targetTouches: touches });
  };
  send('topTouchStart', [touch]);
  later(() => send('topTouchEnd', []), 60);
}
phone.touch = (target) => {
  const node = targetOf(target);
  const point = node ? look(node) : {};
  if (point.target) tap(point);
};
phone.tap = () => {
  const [x, y] = [width / 2, height / 2];
  const target = touched(x, y);
  if (target) tap({ x, y, target });
};
