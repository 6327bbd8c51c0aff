import AppTheme from '@/components/look/theme';

/** The message below a field: a hint, or in red what is wrong. */
export type FieldMessage = { isError?: boolean; message?: string };

/** The props that show a message below a `CustomTextInput`. */
export const messageProps = ({ isError, message }: FieldMessage = {}) => ({
  bottomLabel: message,
  inputErrorStyle: isError && AppTheme.inputError,
  bottomLabelErrorStyle: isError && AppTheme.textRed,
});
