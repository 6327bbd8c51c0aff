let last = 0;

/** Returns a new unique id. */
export const newId = () => `${Date.now().toString(36)}-${++last}`;
