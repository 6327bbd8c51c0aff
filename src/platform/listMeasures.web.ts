import * as measures from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

import { keepInOrder } from './rowOrder.web';

export * from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

type Layout = ReturnType<typeof measures.measureItemLayout>;
const lastShown = new WeakMap<Element, Layout>();

/**
 * A browser draws no screen that another one covers, so that everything in it measures nothing. A list would take its
 * rows for empty, make all of them at once and lose its place: it goes on with what it measured last.
 */
function measure(element: Element, now: () => Layout, before?: Layout) {
  if (element.getClientRects().length === 0) return lastShown.get(element) ?? before ?? now();
  const layout = now();
  lastShown.set(element, layout);
  return layout;
}

const covered = new WeakSet<Element>();

/**
 * A list that is covered right after it was scrolled hears of the place 0, and one that goes back to its top while it is
 * covered may hear nothing. Shown again, it hears of the true place.
 */
function tellPlace(list: Element) {
  for (const part of list.querySelectorAll('*')) {
    if (/auto|scroll/.test(getComputedStyle(part).overflow)) part.dispatchEvent(new Event('scroll'));
  }
}

export const measureParentSize: typeof measures.measureParentSize = (view) => {
  if (view.getClientRects().length === 0) covered.add(view);
  else if (covered.delete(view)) requestAnimationFrame(() => tellPlace(view));
  return measure(view, () => ({ x: 0, y: 0, ...measures.measureParentSize(view) }));
};
export const measureFirstChildLayout: typeof measures.measureFirstChildLayout = (child, parent) =>
  measure(child, () => measures.measureFirstChildLayout(child, parent));
export const measureItemLayout: typeof measures.measureItemLayout = (item, before) => {
  keepInOrder(item);
  return measure(item, () => measures.measureItemLayout(item, before), before);
};
