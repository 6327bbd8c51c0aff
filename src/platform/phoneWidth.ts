/** A phone's screen has its width. */
export const keepPhoneWidth = (_keep: boolean) => undefined;
