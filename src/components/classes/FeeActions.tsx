import { StyleSheet, View } from 'react-native';

import type { MyClassRecord } from '@/api/types';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

import { feeTransfer, owesFee } from './classRules';
import { usePayFee } from './usePayFee';

const transferLabels = {
  possible: '교구/재료비 이관 신청',
  done: '이관 완료',
  asked: '교구비 이관 신청 내역 확인 중',
} as const;

/** Reminds the parent of a teaching-aid fee that isn't paid yet, with a button to pay it. */
export function FeeReminder({ info }: { info: MyClassRecord }) {
  const pay = usePayFee();
  if (!owesFee(info)) return null;
  return (
    <View>
      <View style={styles.bubble}>
        <Text style={styles.reminder}>수업에 필요한 교구/재료비가 결제되지 않았어요 :)</Text>
        <View style={styles.tip} />
      </View>
      <Touchable style={[styles.button, styles.pay]} onPress={() => pay(info)}>
        <Text style={[styles.label, styles.payLabel]}>지금 결제하기</Text>
      </Touchable>
    </View>
  );
}

/** The button for moving the fee to another class, or for seeing a request to move it. */
export function FeeTransfer({ info }: { info: MyClassRecord }) {
  const navigation = useNavigation();
  const transfer = feeTransfer(info);
  if (!transfer) return null;
  const possible = transfer === 'possible';
  return (
    <Touchable
      style={[styles.button, possible ? styles.possible : styles.filled]}
      onPress={() =>
        possible ? navigation.navigate('ClassChange', info) : navigation.navigate('ClassChangeDetail', info)
      }
    >
      <Text
        numberOfLines={1}
        style={[styles.label, transfer === 'done' && styles.done, transfer === 'asked' && styles.asked]}
      >
        {transferLabels[transfer]}
      </Text>
    </Touchable>
  );
}

const TIP = 9;

const styles = StyleSheet.create({
  bubble: {
    marginBottom: 14,
    paddingVertical: 9,
    paddingHorizontal: 12,
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.main,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  reminder: { ...textSize.small, textAlign: 'center', color: colors.main },
  tip: {
    position: 'absolute',
    bottom: -TIP / 2 - 1,
    width: TIP,
    height: TIP,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.main,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  button: { height: 50, paddingHorizontal: 10, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  pay: { backgroundColor: colors.main },
  label: { ...textSize.body, textAlign: 'center', color: colors.black },
  payLabel: { fontWeight: 'bold', color: colors.white },
  possible: { borderWidth: 1, borderColor: colors.black },
  filled: { backgroundColor: colors.grayF },
  done: { color: colors.gray8 },
  asked: { color: colors.main },
});
