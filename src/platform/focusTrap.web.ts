import { useLayoutEffect, type RefObject } from 'react';
import type { View } from 'react-native';

const controls = 'a[href], button, input, textarea, select, iframe, [tabindex]';

/** What holds the layers, and what had the focus on the page before them. */
let host: HTMLElement | null = null;
let below: HTMLElement | null = null;
/** What has the focus on the page, or gets it back when the layers above have closed. */
export const focusOnPage = () =>
  host?.contains(document.activeElement) ? below : (document.activeElement as HTMLElement | null);

/** Takes the focus into a layer and keeps the Tab key there; the returned function gives it back. */
function hold(layer: HTMLElement) {
  const before = document.activeElement as HTMLElement | null;
  host = layer.parentElement;
  below = focusOnPage();
  const isInside = () => layer.contains(document.activeElement);
  const dialog = layer.querySelector<HTMLElement>('[role="dialog"]') ?? layer;
  dialog.tabIndex = -1;
  if (!isInside()) dialog.focus({ preventScroll: true });

  const keepInside = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    event.preventDefault();
    const stops = [...layer.querySelectorAll<HTMLElement>(controls)].filter(
      (control) => control.tabIndex >= 0 && !control.matches(':disabled') && control.getClientRects().length > 0,
    );
    if (event.shiftKey) stops.reverse();
    const next = stops.indexOf(document.activeElement as HTMLElement) + 1;
    (stops[next] ?? stops[0] ?? dialog).focus();
  };
  document.addEventListener('keydown', keepInside);
  return () => {
    document.removeEventListener('keydown', keepInside);
    if (!isInside() && document.activeElement !== document.body) return;
    // Another layer may have come and gone above this one, and have given the focus back to it.
    (before?.isConnected ? before : below)?.focus({ preventScroll: true });
  };
}

/** Keeps the keyboard's focus in the uppermost element that the host draws over the application, while it has one. */
export function useFocusTrap(host: RefObject<View | null>, uppermost: string | undefined) {
  useLayoutEffect(() => {
    const element = host.current as unknown as HTMLElement | null;
    const shown = uppermost && element?.lastElementChild;
    return shown ? hold(shown as HTMLElement) : undefined;
  }, [host, uppermost]);
}
