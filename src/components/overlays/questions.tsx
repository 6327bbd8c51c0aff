import { messageOf } from '@/api/message';
import { ButtonType } from '@/components/controls/Button';

import Popup, { isAskedToSignIn, PopupPosition, type PopupOptions } from './Popup';

type QuestionOptions = Pick<PopupOptions, 'title' | 'disableDismissOutside' | 'component' | 'stays'> & {
  no?: string;
  yes?: string;
};

/** Asks in a centred dialog; true only when the second, confirming button was pressed. */
export async function askQuestion(message: string, { no = '취소', yes = '확인', ...options }: QuestionOptions = {}) {
  const pressed = await Popup.showAsync({
    position: PopupPosition.Middle,
    message,
    buttons: [
      { label: no, type: ButtonType.activatedGray },
      { label: yes, type: ButtonType.activatedBlack },
    ],
    ...options,
  }).catch(() => null);
  return pressed === 1;
}

/**
 * Shows a message with the one button "확인"; resolves when it has been closed, however that came about. A failure that
 * has no words isn't shown.
 */
export async function showNotice(
  message: string,
  options: Pick<PopupOptions, 'title' | 'disableDismissOutside' | 'buttons' | 'position'> = {},
) {
  if (!message || isAskedToSignIn()) return;
  await Popup.showAsync({ position: PopupPosition.Middle, message, buttons: ['확인'], ...options }).catch(() => null);
}

/** The same at the bottom, where a form's own checks and refusals are told. */
export const showBottomNotice = (message: string) => showNotice(message, { position: PopupPosition.Bottom });

/** Shows what the server says about a failed call, else the given text. */
export const showFailure = (failure: unknown, fallback?: string) => showNotice(messageOf(failure, fallback));
