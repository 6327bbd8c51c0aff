/** Does nothing: on phones, a drag doesn't end with a press. */
export const swallowClick = () => {};
