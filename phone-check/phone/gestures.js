// Knows the gesture handlers of each view, and performs their gestures.
import { phone } from './engine.js';
import { emit } from './network.js';
import { notifyHandlers } from './reanimated.js';
import { visibleNodes } from './tree.js';

const gestures = new Map();
const ON_ANIMATION_THREAD = 1;

export const gestureModule = {
  install: () => true,
  createGestureHandler: (kind, tag) => void gestures.set(tag, { tag }),
  attachGestureHandler: (tag, view, action) => void Object.assign(gestures.get(tag) ?? {}, { view, action }),
  dropGestureHandler: (tag) => void gestures.delete(tag),
};

function performGesture({ tag, view, action }, dx, dy) {
  const finger = { numberOfPointers: 1, pointerType: 0, x: 100, y: 100, absoluteX: 100, absoluteY: 100 };
  const other = { focalX: 100, focalY: 100, scale: 1.5, velocity: 1, rotation: 0, duration: 100 };
  const send = (name, event) => {
    const { part = 1 } = event;
    const way = { translationX: dx * part, translationY: dy * part, velocityX: dx * 5, velocityY: dy * 5 };
    const full = { handlerTag: tag, target: view, ...finger, ...other, ...way, ...event };
    if (action === ON_ANIMATION_THREAD) notifyHandlers(view, name, full);
    else emit(name, full);
  };
  send('onGestureHandlerStateChange', { oldState: 0, state: 2, part: 0, scale: 1 });
  send('onGestureHandlerStateChange', { oldState: 2, state: 4, part: 0, scale: 1 });
  for (const part of [0.3, 0.7, 1]) send('onGestureHandlerEvent', { state: 4, part });
  send('onGestureHandlerStateChange', { oldState: 4, state: 5 });
}

/** Performs every gesture of the open screen, or only those of the view with this accessible name. */
phone.swipe = (dx, dy, name) => {
  const views = name ? visibleNodes().filter(({ props }) => props.accessibilityLabel === name) : visibleNodes();
  const shown = new Set(views.map(({ tag }) => tag));
  for (const one of [...gestures.values()]) if (shown.has(one.view)) performGesture(one, dx, dy);
};
