/** The page's own splash fades by itself once something is drawn. */
export const hideSplash = async () => undefined;
