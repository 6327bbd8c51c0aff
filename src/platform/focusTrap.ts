/** Phones move their screen reader into a dialog by themselves. */
export const useFocusTrap = (_host: unknown, _uppermost: string | undefined) => undefined;
