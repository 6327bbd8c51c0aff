/** Loads the page anew. */
export const restart = async () => location.reload();
