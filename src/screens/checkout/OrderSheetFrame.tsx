import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import Button from '@/components/Button';
import { KeyboardSpace } from '@/components/overlays/KeyboardSpace';
import { ScrollView, type ScrollViewHandle } from '@/components/ScrollView';
import { Text } from '@/components/Text';
import AppTheme, { colors } from '@/components/theme';

export type OrderSheetHandle = {
  /** Brings the top of a block to the top of the sheet. */
  scrollToRef: (block: View | null) => void;
};

type OrderSheetFrameProps = {
  ref?: Ref<OrderSheetHandle>;
  /** The blocks, from top to bottom. */
  children: ReactNode;
  /** What is to be paid. */
  amount: number;
  /** The amount isn't known yet. */
  busy?: boolean;
  /** Stands in the way of paying until it has been tried again. */
  trouble?: { message: string; label: string; onTryAgain: () => void };
  onPay: () => void;
};

/** The column of an order sheet, with consent and payment at its end. */
export function OrderSheetFrame({ ref, children, amount, busy = false, trouble, onPay }: OrderSheetFrameProps) {
  const scroller = useRef<ScrollViewHandle>(null);
  const column = useRef<View>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollToRef: (block) => {
        if (!column.current) return;
        block?.measureLayout(column.current, (_x, y) => scroller.current?.scrollTo({ y, animated: true }));
      },
    }),
    [],
  );

  return (
    <KeyboardSpace style={styles.sheet}>
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled">
        <View ref={column} collapsable={false} style={styles.column}>
          {children}
        </View>
        <View style={styles.end}>
          <Text role={trouble ? 'alert' : undefined} style={[styles.consent, trouble && AppTheme.textRed]}>
            {trouble ? trouble.message : '주문내용을 확인하였으며, 결제에 동의합니다.'}
          </Text>
          {trouble ? (
            <Button isBottom label={trouble.label} onPress={trouble.onTryAgain} />
          ) : (
            <Button
              isBottom
              disabled={busy}
              label={busy ? '' : `${amount.commaFormat()}원 결제하기`}
              labelStyle={styles.pay}
              prevComponent={busy && <ActivityIndicator aria-label="금액 확인 중" color={colors.gray8} />}
              onPress={onPay}
            />
          )}
        </View>
      </ScrollView>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.grayF },
  column: { gap: 10 },
  end: { marginTop: 10, backgroundColor: '#fff' },
  consent: { padding: 24, fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.black },
  pay: { fontWeight: 'bold' },
});
