/** Phones move their reading mark into a dialog by themselves. */
export const useHeldFocus = (_host: unknown, _uppermost: string | undefined) => undefined;
