/** The picture types that forms accept, for `allowExtensions` of `ImageAttachment`. */
export const pictureKinds = ['JPEG', 'JPG', 'PNG', 'HEIF', 'HEIC'];
