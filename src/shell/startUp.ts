import { getAppVersion, type EventPopupInfo } from '@/api/common';
import { YesNo } from '@/base/utils';
import { ButtonType } from '@/components/controls/Button';
import Popup, { PopupPosition } from '@/components/overlays/Popup';
import { getVersion } from '@/platform/device';
import { exitApp, exitBehind } from '@/platform/exit';
import { openAddress } from '@/platform/openAddress';

const UNREACHABLE = '일시적인 네트워크 오류로 서비스에 접속할 수 없습니다.\n잠시 후 다시 시도해주세요.';

class SystemNotice extends Error {}

/** The last thing that is said: its button ends the application. */
const showTheEnd = (title: string, message: string) =>
  Popup.show({
    position: PopupPosition.Middle,
    title,
    message,
    buttons: [{ label: '확인', type: ButtonType.activatedBlack }],
    disableDismissOutside: true,
    disableCloseButton: true,
    onSelected: exitApp,
  });

/** Completes when the record declares no system notice; otherwise shows it for good and fails. */
export async function checkNShowSystemPopup(info?: EventPopupInfo | null) {
  if (!info || !YesNo(info.sysNoticeAt)) return;
  // In one dialog: a second one would lie over what is there to be read.
  showTheEnd(info.popupSj, `${info.popupRm}\n\n${UNREACHABLE}`);
  throw new SystemNotice(info.popupSj);
}

/** Says that the service can't be reached, unless its own notice has said so. */
export function showFailurePopup(failure: unknown) {
  if (!(failure instanceof SystemNotice)) showTheEnd('안내', UNREACHABLE);
}

/** Offers an update; resolves with the index of the button, or null when the popup was closed otherwise. */
const showPopup = (forced: boolean) =>
  Popup.showAsync({
    position: PopupPosition.Middle,
    title: '앱 업데이트 안내',
    message: `앱을 최신 버전으로 업데이트 해주세요.\n${forced ? '나중에 하기 클릭 시, 앱이 종료됩니다.' : '지금 업데이트하시겠습니까?'}`,
    buttons: [
      { label: '나중에 하기', type: ButtonType.activatedGray },
      { label: '확인', type: ButtonType.activatedBlack },
    ],
    disableDismissOutside: forced,
    disableCloseButton: forced,
  });

/** Compares the installed version with the server's. Never fails; resolves with false when the application ends. */
export async function checkAppVersion(): Promise<boolean> {
  try {
    const { appVer, dwld, enfrcAt } = await getAppVersion();
    const installed = getVersion().versionToNumber();
    const offered = appVer.versionToNumber();
    if (!installed || !offered || !dwld || installed >= offered) return true;
    const forced = YesNo(enfrcAt);
    if ((await showPopup(forced)) === 0) {
      if (forced) exitApp();
      return !forced;
    }
    // A link that can't be opened lets the parent in, also for a forced update.
    if (!(await openAddress(dwld))) return true;
    return exitBehind() ? false : checkAppVersion();
  } catch {
    return true;
  }
}
