/** Phones themselves choose the file that fits their screen's resolution. */
export const sharpPicture = <Picture>(picture: Picture, _finest?: number) => picture;
