// The keyboard: it opens for the focused field, covers the lower part of the display and sends events about that.
import { android, height, host, schedule, width } from './engine.js';
import { emit } from './network.js';
import { scrollOffsetOf } from './layout.js';
import { displayFrameOf } from './geometry.js';
import { isScrollView, scrollTo } from './scrolling.js';
import { afterLayout, dispatchEvent, insets, mounted, shownChildren } from './tree.js';

const ANIMATION_TIME = 250;
let field;
export let isKeyboardOpen = false;

/** The part of the display that the application can use: system bars, the camera's hole and the keyboard take touches. */
export const usableArea = () => ({
  left: insets.left,
  top: insets.top,
  right: width - insets.right,
  bottom: height - (isKeyboardOpen ? host.keyboard : insets.bottom),
});
export const focusedField = () => field && mounted.get(field.tag);
/** Whether another screen of the stack covers this view. */
const isCovered = (node) =>
  Boolean(node.parent) && (!shownChildren(node.parent).includes(node) || isCovered(node.parent));
/** Closes the keyboard when its field was removed or covered. */
afterLayout(() => {
  const node = focusedField();
  if (node && isCovered(node)) blur(node);
  else if (field && !node) {
    field = undefined;
    schedule(() => setOpen(Boolean(field)), 10);
  }
});

/** Scrolls the focused field above the keyboard. iOS doesn't do that for fields with several lines. */
function scrollAboveKeyboard() {
  const node = focusedField();
  if (!node || (!android && /Multiline/.test(node.name))) return;
  for (let part = node.parent; part; part = part.parent) {
    if (!isScrollView(part)) continue;
    const { x, y } = scrollOffsetOf(part);
    const [frame, room] = [displayFrameOf(node), displayFrameOf(part)];
    // Of a field that doesn't fit, the first lines have to be visible.
    const hidden = Math.min(frame.bottom - Math.min(room.bottom, usableArea().bottom), frame.top - room.top);
    if (hidden > 0) scrollTo(part, { x, y: y + hidden }, ['Scroll']);
  }
}

/** Opens or closes the keyboard. iOS sends the events again for each newly focused field. */
function setOpen(now) {
  if (isKeyboardOpen === now && (android || !now)) return;
  isKeyboardOpen = now;
  const place = (tall) => ({ screenX: 0, screenY: height - tall, width, height: tall });
  const tall = now ? host.keyboard : 0;
  const event = {
    duration: android ? 0 : ANIMATION_TIME,
    easing: 'keyboard',
    startCoordinates: place(host.keyboard - tall),
    endCoordinates: place(tall),
  };
  const name = now ? 'Show' : 'Hide';
  if (!android) emit(`keyboardWill${name}`, event);
  schedule(() => emit(`keyboardDid${name}`, event), ANIMATION_TIME);
}

export function focus(node) {
  if (field?.tag !== node.tag) {
    if (field) blur(field);
    field = node;
    dispatchEvent(node, 'topFocus', {});
  }
  // Delayed, so that the keyboard stays open when the focus moves from one field to another.
  schedule(() => setOpen(Boolean(field)), 10);
  schedule(scrollAboveKeyboard, ANIMATION_TIME + 60);
}
/** Closes the keyboard as a person does. On Android that is the back key, which leaves the focus in the field. */
export function closeKeyboard() {
  if (android) setOpen(false);
  else blur(focusedField());
}
export function blur(node) {
  if (field?.tag !== node.tag) return;
  field = undefined;
  dispatchEvent(node, 'topEndEditing', { text: node.props.text ?? '' });
  dispatchEvent(node, 'topBlur', {});
  schedule(() => setOpen(Boolean(field)), 10);
}
