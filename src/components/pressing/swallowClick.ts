/** A phone's drag ends without a press. */
export const swallowClick = () => {};
