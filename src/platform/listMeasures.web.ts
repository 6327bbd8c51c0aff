import * as measures from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

export * from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

type Layout = ReturnType<typeof measures.measureParentSize>;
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

export const measureParentSize: typeof measures.measureParentSize = (view) =>
  measure(view, () => measures.measureParentSize(view));
export const measureFirstChildLayout: typeof measures.measureFirstChildLayout = (child, parent) =>
  measure(child, () => measures.measureFirstChildLayout(child, parent));
export const measureItemLayout: typeof measures.measureItemLayout = (item, before) =>
  measure(item, () => measures.measureItemLayout(item, before), before);
