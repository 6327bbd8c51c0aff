import { Keyboard, Platform, TextInput } from 'react-native';

/** For the view around everything: on iOS a touch that nothing else answers closes the keyboard. */
export const closesKeyboard =
  Platform.OS === 'ios'
    ? {
        onStartShouldSetResponder: () => {
          Keyboard.dismiss();
          return false;
        },
      }
    : {};

/** What is being written in. */
export const focusedField = (): ReturnType<typeof TextInput.State.currentlyFocusedInput> | null =>
  TextInput.State.currentlyFocusedInput();
