import { StyleSheet } from 'react-native';

import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** The error message below a part of a form that isn't a text field; text fields show their own. */
export const FieldError = ({ message }: { message: string }) =>
  message !== '' && (
    <Text role="alert" style={styles.error}>
      {message}
    </Text>
  );

const styles = StyleSheet.create({ error: { marginTop: 8, ...textSize.small, color: colors.Red } });
