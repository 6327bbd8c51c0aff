/** A browser closes the keyboard by itself when something else is touched. */
export const closesKeyboard = {};
