import { messageOf } from '@/api/message';
import { ButtonType } from '@/components/Button';
import Popup, { PopupPosition } from '@/components/overlays/Popup';
import AppTheme from '@/components/theme';

/** A line below a field: a note, or in red what is wrong. */
export type FieldMessage = { isError?: boolean; message?: string };

/** The same message for a `CustomTextInput`. */
export const messageLine = ({ isError, message }: FieldMessage = {}) => ({
  bottomLabel: message,
  inputErrorStyle: isError && AppTheme.inputError,
  bottomLabelErrorStyle: isError && AppTheme.textRed,
});

/** Shows a message at the bottom of the screen, with a button that only closes it. */
export const showMessage = (message: string) =>
  Popup.show({
    position: PopupPosition.Bottom,
    message,
    buttons: { label: '확인', type: ButtonType.activatedBlack },
  });

/** Shows what the server says about a failed call. */
export const showTrouble = (failure: unknown) => showMessage(messageOf(failure));
