import { StyleSheet, View } from 'react-native';

import { textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';

/** Readable on black and on white. */
export const GRAY = '#888';

/** Replaces a picture or a video that can't be loaded. */
export const MediaError = ({ message, onTryAgain }: { message: string; onTryAgain?: () => void }) => (
  <View style={styles.block}>
    <Text style={styles.message}>{message}</Text>
    {onTryAgain && <TextLink label="다시 시도" onPress={onTryAgain} />}
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 12 },
  message: { ...textSize.body, color: GRAY },
});
