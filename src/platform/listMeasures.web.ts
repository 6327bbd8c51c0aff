import * as measures from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

import { sortRowsSoon } from './rowOrder.web';

export * from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

type Layout = ReturnType<typeof measures.measureItemLayout>;
const lastLayouts = new WeakMap<Element, Layout>();

/**
 * On a screen that another one covers, browsers measure every element as empty. A list would render all its rows at
 * once and lose its scroll position, so it gets the last sizes from before.
 */
function measure(element: Element, measureNow: () => Layout, before?: Layout) {
  if (element.getClientRects().length === 0) return lastLayouts.get(element) ?? before ?? measureNow();
  const layout = measureNow();
  lastLayouts.set(element, layout);
  return layout;
}

const covered = new WeakSet<Element>();

/**
 * Tells a list its true scroll position when its screen is shown again. A list that was covered right after scrolling
 * got the position 0, and one that was scrolled to its top while covered may have got no event.
 */
function sendScrollEvents(list: Element) {
  for (const part of list.querySelectorAll('*')) {
    if (/auto|scroll/.test(getComputedStyle(part).overflow)) part.dispatchEvent(new Event('scroll'));
  }
}

export const measureParentSize: typeof measures.measureParentSize = (view) => {
  if (view.getClientRects().length === 0) covered.add(view);
  else if (covered.delete(view)) requestAnimationFrame(() => sendScrollEvents(view));
  return measure(view, () => ({ x: 0, y: 0, ...measures.measureParentSize(view) }));
};
export const measureFirstChildLayout: typeof measures.measureFirstChildLayout = (child, parent) =>
  measure(child, () => measures.measureFirstChildLayout(child, parent));
export const measureItemLayout: typeof measures.measureItemLayout = (item, before) => {
  sortRowsSoon(item);
  return measure(item, () => measures.measureItemLayout(item, before), before);
};
