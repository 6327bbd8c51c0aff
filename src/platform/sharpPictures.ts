/** Phones choose the file for their screen's resolution by themselves. */
export const sharpPictures = <Pictures extends object>(pictures: Pictures, _largest: Record<string, number>) =>
  pictures;
