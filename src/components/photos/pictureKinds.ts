/** What forms take of photos, as they name it. */
export const pictureKinds = ['JPEG', 'JPG', 'PNG', 'HEIF', 'HEIC'];
