/** Phones choose the file for their screen's resolution by themselves. */
export const sharpPicture = <Picture>(picture: Picture, _finest?: number) => picture;
