import type { ReactNode, Ref } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { inWon } from '@/base/price';
import Button from '@/components/controls/Button';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { KeyboardSpace } from '@/components/overlays/KeyboardSpace';
import { ScrollView } from '@/components/scrolling/ScrollView';
import { useScrollToPart, type PageHandle } from '@/components/scrolling/useScrollToPart';
import { Text } from '@/components/text/Text';

type OrderSheetFrameProps = {
  ref?: Ref<PageHandle>;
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
  const { scroller, column } = useScrollToPart(ref);
  return (
    <KeyboardSpace style={styles.sheet}>
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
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
              label={busy ? '' : `${inWon(amount)} 결제하기`}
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
  content: { flexGrow: 1 },
  /** Short ones leave the button at the window's foot, too. */
  column: { flexGrow: 1, gap: 10 },
  end: { marginTop: 10, backgroundColor: colors.white },
  consent: { padding: 24, ...textSize.body, textAlign: 'center', color: colors.black },
  pay: { fontWeight: 'bold' },
});
