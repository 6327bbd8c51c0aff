let last = 0;

/** A text that no earlier call of this run gave. */
export const newId = () => `${Date.now().toString(36)}-${++last}`;
