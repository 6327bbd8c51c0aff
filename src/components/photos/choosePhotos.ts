import { offerSettings, PERMISSIONS, requestPermission, RESULTS } from '@/components/overlays/permissions';
import Toast from '@/components/overlays/Toast';
import { whileBusy } from '@/components/overlays/whileBusy';
import { E_NO_LIBRARY_PERMISSION, isPickerFailure, pickPhotos, type PickedPhoto } from '@/platform/photoPicker';
import { apiLevel, OS } from '@/platform/system';

export type { PickedPhoto };

/** A file without a size is no picture, whatever it is called. */
export const isDrawable = ({ width = 0 }: PickedPhoto) => width > 0;

const { READ_MEDIA_IMAGES, WRITE_EXTERNAL_STORAGE } = PERMISSIONS.ANDROID;

/**
 * Lets the member choose up to `limit` photos from the phone's library, after the questions that the phone asks.
 * Tells what stands in the way when the member can change it. None were chosen, for whatever reason: an empty list.
 */
export async function choosePhotos(limit = 1): Promise<PickedPhoto[]> {
  try {
    if (OS === 'android') await requestPermission(apiLevel >= 33 ? READ_MEDIA_IMAGES : WRITE_EXTERNAL_STORAGE);
    return await pickPhotos(limit, whileBusy);
  } catch (failure) {
    if (failure === RESULTS.BLOCKED)
      Toast.show(
        '사진 추가권한을 거부하였습니다. 기능사용을 원하실 경우 휴대폰설정 > 애플리케이션 > 옐루옐루에서 권한을 허용해주세요',
      );
    if (isPickerFailure(failure, E_NO_LIBRARY_PERMISSION)) await offerSettings(PERMISSIONS.IOS.PHOTO_LIBRARY);
    return [];
  }
}
