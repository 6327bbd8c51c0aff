import { nameInAddress } from '@/base/plainName';
import { PERMISSIONS, requestPermission, RESULTS } from '@/components/overlays/permissions';
import { savePicture } from '@/platform/gallery';
import { apiLevel, OS } from '@/platform/system';

const permission =
  OS === 'ios'
    ? PERMISSIONS.IOS.PHOTO_LIBRARY_ADD_ONLY
    : apiLevel >= 33
      ? PERMISSIONS.ANDROID.READ_MEDIA_IMAGES
      : PERMISSIONS.ANDROID.WRITE_EXTERNAL_STORAGE;

/** Whether pictures may be saved; rejects with the answer when the member refused. */
export async function requestPhotoPermission() {
  const answer = await requestPermission(permission);
  return answer === RESULTS.GRANTED || answer === RESULTS.LIMITED; // a choice of photos only limits what may be read
}

/** Puts a picture of the server among the phone's photos; the permission has been asked for. */
export const downloadImage = ({ fileUrl }: { fileUrl: string }) =>
  savePicture(fileUrl, nameInAddress(fileUrl) || 'Image');
