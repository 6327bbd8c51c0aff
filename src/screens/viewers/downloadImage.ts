import { nameInAddress } from '@/base/safeFileName';
import { PERMISSIONS, requestPermission, RESULTS } from '@/components/overlays/permissions';
import { savePicture } from '@/platform/gallery';
import { apiLevel, OS } from '@/platform/system';

const permission =
  OS === 'ios'
    ? PERMISSIONS.IOS.PHOTO_LIBRARY_ADD_ONLY
    : apiLevel >= 33
      ? PERMISSIONS.ANDROID.READ_MEDIA_IMAGES
      : PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE;

/** Asks whether pictures may be saved. If the member refuses, it rejects with the state of the permission. */
export async function requestPhotoPermission() {
  const answer = await requestPermission(permission);
  return answer === RESULTS.GRANTED || answer === RESULTS.LIMITED; // limited access only concerns reading
}

/** Saves a picture from the server to the phone's photos. Needs the permission. */
export const downloadImage = ({ fileUrl }: { fileUrl: string }) =>
  savePicture(fileUrl, nameInAddress(fileUrl) || 'Image');
