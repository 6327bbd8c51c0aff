import { Keyboard, Platform, TextInput } from 'react-native';

/** Properties of the outermost view: on iOS they close the keyboard when the parent touches an empty place. */
export const closesKeyboard =
  Platform.OS === 'ios'
    ? {
        onStartShouldSetResponder: () => {
          Keyboard.dismiss();
          return false;
        },
      }
    : {};

/** The text field that has the focus. */
export const focusedField = (): ReturnType<typeof TextInput.State.currentlyFocusedInput> | null =>
  TextInput.State.currentlyFocusedInput();
