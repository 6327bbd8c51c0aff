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
  /** The amount to pay. */
  amount: number;
  /** True until the amount is known. */
  busy?: boolean;
  /** A failure that prevents payment: replaces the payment button by one that tries again. */
  failure?: { message: string; label: string; onTryAgain: () => void };
  onPay: () => void;
};

/** The layout of an order sheet: its blocks, with the consent and the payment button below them. */
export function OrderSheetFrame({ ref, children, amount, busy = false, failure, onPay }: OrderSheetFrameProps) {
  const { scroller, column } = useScrollToPart(ref);
  return (
    <KeyboardSpace style={styles.sheet}>
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View ref={column} collapsable={false} style={styles.column}>
          {children}
        </View>
        <View style={styles.end}>
          <Text role={failure ? 'alert' : undefined} style={[styles.consent, failure && AppTheme.textRed]}>
            {failure ? failure.message : '주문내용을 확인하였으며, 결제에 동의합니다.'}
          </Text>
          {failure ? (
            <Button isBottom label={failure.label} onPress={failure.onTryAgain} />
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
  /** Fills short sheets, so that the payment button is at the bottom of the window there too. */
  column: { flexGrow: 1, gap: 10 },
  end: { marginTop: 10, backgroundColor: colors.white },
  consent: { padding: 24, ...textSize.body, textAlign: 'center', color: colors.black },
  pay: { fontWeight: 'bold' },
});
