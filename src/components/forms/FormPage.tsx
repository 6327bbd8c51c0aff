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
  /** Left out where the screen's header shows the title. */
  title?: string;
  children: ReactNode;
  /** Leaves out the padding around the fields, for those that have their own. */
  flush?: boolean;
  /** Buttons that stay at the window's bottom, over its full width. */
  footer?: ReactNode;
};

/** A form that scrolls and stays above the keyboard. */
export function FormPage({ ref, title, children, flush = false, footer }: FormPageProps) {
  const { scroller, column } = useScrollToPart(ref, 100); // room for the field's label and a bit of what is above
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
