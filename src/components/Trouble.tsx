import { StyleSheet, View } from 'react-native';

import { RefreshControl } from '@/platform/RefreshControl';

import Button, { ButtonType } from './Button';
import EmptyContent from './EmptyContent';
import { ScrollView } from './ScrollView';
import { colors } from './theme';

type TroubleProps = {
  message: string;
  onTryAgain?: () => void;
  /** Stands inside a page that scrolls by itself. */
  isPart?: boolean;
};

/** In place of something that isn't there: says why and offers another try, by its button or a pull. */
export function Trouble({ message, onTryAgain, isPart = false }: TroubleProps) {
  const block = (
    <EmptyContent
      message={message}
      subContent={
        onTryAgain && <Button type={ButtonType.outline} label="다시 시도" onPress={onTryAgain} style={styles.button} />
      }
    />
  );
  if (isPart) return <View style={styles.part}>{block}</View>;
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      refreshControl={onTryAgain && <RefreshControl refreshing={false} onRefresh={onTryAgain} />}
    >
      {block}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  part: { paddingVertical: 40 },
  button: { minWidth: 180, height: 54 },
});
