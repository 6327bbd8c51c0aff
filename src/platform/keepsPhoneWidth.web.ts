/** Always, because a browser's window can have any shape, and the keyboard changes it. */
export const keepsPhoneWidth = () => true;
