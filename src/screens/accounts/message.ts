import AppTheme from '@/components/look/theme';

/** A line below a field: a note, or in red what is wrong. */
export type FieldMessage = { isError?: boolean; message?: string };

/** The same message for a `CustomTextInput`. */
export const messageLine = ({ isError, message }: FieldMessage = {}) => ({
  bottomLabel: message,
  inputErrorStyle: isError && AppTheme.inputError,
  bottomLabelErrorStyle: isError && AppTheme.textRed,
});
