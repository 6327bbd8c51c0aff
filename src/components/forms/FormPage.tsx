import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import AppTheme, { colors } from '@/components/look/theme';
import { KeyboardSpace } from '@/components/overlays/KeyboardSpace';
import { WithFooter } from '@/components/scrolling/WithFooter';
import { Page } from '@/components/scrolling/Page';
import { useScrollToPart, type PageHandle } from '@/components/scrolling/useScrollToPart';
import { Text } from '@/components/text/Text';

type FormPageProps = {
  ref?: Ref<PageHandle>;
  /** None where the header has one. */
  title?: string;
  children: ReactNode;
  /** The fields reach the window's sides: they bring their own space. */
  flush?: boolean;
  /** Buttons over the window's full width that stay at its bottom. */
  footer?: ReactNode;
};

/** A form that scrolls and stays above the keyboard. */
export function FormPage({ ref, title, children, flush = false, footer }: FormPageProps) {
  const { scroller, column } = useScrollToPart(ref, 100); // room for the label and a glimpse of what comes before
  return (
    <KeyboardSpace style={styles.page}>
      <WithFooter footer={footer}>
        <Page ref={scroller} keyboardShouldPersistTaps="handled">
          <View ref={column} collapsable={false} style={!flush && styles.column}>
            {title && (
              <Text role="heading" style={AppTheme.tit}>
                {title}
              </Text>
            )}
            {children}
          </View>
        </Page>
      </WithFooter>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  column: { padding: 20 },
});
