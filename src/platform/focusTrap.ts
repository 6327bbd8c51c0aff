/** Phones move their reading mark into a dialog by themselves. */
export const useFocusTrap = (_host: unknown, _uppermost: string | undefined) => undefined;
