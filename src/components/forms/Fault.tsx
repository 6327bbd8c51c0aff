import { StyleSheet } from 'react-native';

import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** The line below what isn't a text field, for as long as something is wrong with it. */
export const Fault = ({ message }: { message: string }) =>
  message !== '' && (
    <Text role="alert" style={styles.fault}>
      {message}
    </Text>
  );

const styles = StyleSheet.create({ fault: { marginTop: 8, ...textSize.small, color: colors.Red } });
