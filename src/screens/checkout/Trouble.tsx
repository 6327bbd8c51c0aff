import { StyleSheet, View } from 'react-native';

import Button from '@/components/Button';
import EmptyContent from '@/components/EmptyContent';

type TroubleProps = { message: string; onTryAgain?: () => void };

/** Fills a screen that has nothing to show: says why and offers another try. */
export const Trouble = ({ message, onTryAgain }: TroubleProps) => (
  <View style={styles.screen}>
    <EmptyContent
      message={message}
      subContent={onTryAgain && <Button label="다시 시도" onPress={onTryAgain} style={styles.button} />}
    />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 20, backgroundColor: '#fff' },
  button: { minWidth: 180, height: 54 },
});
