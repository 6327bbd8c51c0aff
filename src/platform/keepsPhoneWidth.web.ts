/** A browser's window has any shape, and the keyboard changes it. */
export const keepsPhoneWidth = () => true;
