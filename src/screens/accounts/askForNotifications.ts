import { checkPermission, PERMISSIONS, requestPermission, RESULTS } from '@/components/overlays/permissions';
import Toast from '@/components/overlays/Toast';
import { OS } from '@/platform/system';

const permission = PERMISSIONS.ANDROID.POST_NOTIFICATIONS;

/** Asks for the permission that Android requires for notifications. Asks again after a refusal, then shows a toast. */
export async function askForNotifications() {
  if (OS !== 'android') return;
  try {
    if ((await checkPermission(permission)) !== RESULTS.GRANTED) await requestPermission(permission);
  } catch {
    await requestPermission(permission).catch(() =>
      Toast.show(
        '알림 권한을 거부하였습니다. 기능사용을 원하실 경우 휴대폰설정 > 애플리케이션 > 옐루옐루에서 권한을 허용해주세요',
      ),
    );
  }
}
