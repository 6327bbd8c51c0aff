import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardSpace } from '@/components/overlays/KeyboardSpace';
import { ScrollView, type ScrollViewHandle } from '@/components/ScrollView';
import { Text } from '@/components/Text';
import AppTheme from '@/components/theme';

/** Anything in the form that knows its place. */
export type Placed = Pick<View, 'measureLayout'> | null;
export type FormPageHandle = { scrollTo: (field: Placed) => void };

type FormPageProps = {
  ref?: Ref<FormPageHandle>;
  /** None where the header has one. */
  title?: string;
  children: ReactNode;
  /** Buttons over the window's full width that stay at its bottom. */
  footer?: ReactNode;
};

/** A form that scrolls and stays above the keyboard. */
export function FormPage({ ref, title, children, footer }: FormPageProps) {
  const scroller = useRef<ScrollViewHandle>(null);
  const column = useRef<View>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollTo: (field) => {
        if (!column.current) return;
        // Leaves room for the label and a glimpse of what comes before.
        field?.measureLayout(column.current, (_x, y) => scroller.current?.scrollTo({ y: y - 100, animated: true }));
      },
    }),
    [],
  );
  return (
    <KeyboardSpace style={styles.page}>
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" contentContainerStyle={AppTheme.containerArea2}>
        <View ref={column} collapsable={false} style={styles.column}>
          {title && (
            <Text role="heading" style={AppTheme.tit}>
              {title}
            </Text>
          )}
          {children}
        </View>
      </ScrollView>
      {footer}
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  column: { padding: 10 },
});
