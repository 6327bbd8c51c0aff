import { StyleSheet } from 'react-native';

import AppTheme from '@/components/look/theme';
import { Text } from '@/components/text/Text';

import type { FieldMessage } from './fieldMessage';

/** The message below a field, if there is one. */
export const FieldNote = ({ message, isError }: FieldMessage) =>
  !!message && (
    <Text aria-live="polite" style={[AppTheme.inputDec, styles.note, isError && AppTheme.textRed]}>
      {message}
    </Text>
  );

const styles = StyleSheet.create({ note: { lineHeight: 18 } });
