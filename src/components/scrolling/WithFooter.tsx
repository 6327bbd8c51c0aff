import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/look/theme';

type WithFooterProps = {
  children: ReactNode;
  /** Stays at the window's foot; without it, the children reach down there. */
  footer: ReactNode;
};

/** A page with something at its foot. That leaves the room of the system's bar: what lies above it needs none. */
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
