import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/look/theme';

type WithFooterProps = {
  children: ReactNode;
  /** Stays at the bottom of the window. If it is empty, the children reach down to there. */
  footer: ReactNode;
};

/** A page with a fixed footer. The footer leaves space for the system's bar, so the children needn't. */
export function WithFooter({ children, footer }: WithFooterProps) {
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <SafeAreaInsetsContext value={footer ? { ...insets, bottom: 0 } : insets}>{children}</SafeAreaInsetsContext>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
