import { useLayoutEffect, type RefObject } from 'react';
import type { View } from 'react-native';

const controls = 'a[href], button, input, textarea, select, iframe, [tabindex]';

/** Takes the focus into a layer and keeps the Tab key there; the returned function gives it back. */
function hold(layer: HTMLElement) {
  const before = document.activeElement as HTMLElement | null;
  const isInside = () => layer.contains(document.activeElement);
  layer.tabIndex = -1;
  layer.style.outline = 'none';
  if (!isInside()) layer.focus({ preventScroll: true });

  const keepInside = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    event.preventDefault();
    const stops = [...layer.querySelectorAll<HTMLElement>(controls)].filter(
      (control) => control.tabIndex >= 0 && !control.matches(':disabled') && control.getClientRects().length > 0,
    );
    if (event.shiftKey) stops.reverse();
    const next = stops.indexOf(document.activeElement as HTMLElement) + 1;
    (stops[next] ?? stops[0] ?? layer).focus();
  };
  document.addEventListener('keydown', keepInside);
  return () => {
    document.removeEventListener('keydown', keepInside);
    if (isInside() || document.activeElement === document.body) before?.focus({ preventScroll: true });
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
