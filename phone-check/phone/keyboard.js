// The keyboard: it comes for the field in use, covers the lower part of the glass and tells so.
import { android, height, host, later, width } from './engine.js';
import { emit } from './network.js';
import { offsetOf } from './layout.js';
import { placeOf } from './places.js';
import { scrolls, scrollTo } from './scrolling.js';
import { afterChanges, deliver, insets, mounted, shownOf } from './tree.js';

const TIME = 250;
let field;
export let isOpen = false;

/** What the system leaves of the glass: its bars, the camera's hole and the keyboard take the touches on them. */
export const free = () => ({
  left: insets.left,
  top: insets.top,
  right: width - insets.right,
  bottom: height - (isOpen ? host.keyboard : insets.bottom),
});
export const fieldInUse = () => field && mounted.get(field.tag);
/** Whether it lies on a screen below another one of a stack. */
const isCovered = (node) => Boolean(node.parent) && (!shownOf(node.parent).includes(node) || isCovered(node.parent));
/** A field that is gone or covered needs no keyboard. */
afterChanges(() => {
  const node = fieldInUse();
  if (node && isCovered(node)) blur(node);
  else if (field && !node) {
    field = undefined;
    later(() => turn(Boolean(field)), 10);
  }
});

/** Scrolls the field in use above the keyboard, which iOS doesn't do for fields of several lines. */
function reveal() {
  const node = fieldInUse();
  if (!node || (!android && /Multiline/.test(node.name))) return;
  for (let part = node.parent; part; part = part.parent) {
    if (!scrolls(part)) continue;
    const { x, y } = offsetOf(part);
    const [frame, room] = [placeOf(node), placeOf(part)];
    // Of a field that is taller than its room, the first lines.
    const hidden = Math.min(frame.bottom - Math.min(room.bottom, free().bottom), frame.top - room.top);
    if (hidden > 0) scrollTo(part, { x, y: y + hidden }, ['Scroll']);
  }
}

/** iOS tells of it again for each field. */
function turn(now) {
  if (isOpen === now && (android || !now)) return;
  isOpen = now;
  const place = (tall) => ({ screenX: 0, screenY: height - tall, width, height: tall });
  const tall = now ? host.keyboard : 0;
  const event = {
    duration: android ? 0 : TIME,
    easing: 'keyboard',
    startCoordinates: place(host.keyboard - tall),
    endCoordinates: place(tall),
  };
  const name = now ? 'Show' : 'Hide';
  if (!android) emit(`keyboardWill${name}`, event);
  later(() => emit(`keyboardDid${name}`, event), TIME);
}

export function focus(node) {
  if (field?.tag === node.tag) return;
  if (field) blur(field);
  field = node;
  deliver(node, 'topFocus', {});
  // From field to field it stays.
  later(() => turn(Boolean(field)), 10);
  later(reveal, TIME + 60);
}
export function blur(node) {
  if (field?.tag !== node.tag) return;
  field = undefined;
  deliver(node, 'topEndEditing', { text: node.props.text ?? '' });
  deliver(node, 'topBlur', {});
  later(() => turn(Boolean(field)), 10);
}
