import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import type { UnpaidFeeRecord } from '@/api/myClasses';
import { usePayFee } from '@/components/classes/usePayFee';
import { ControlName } from '@/components/controls/controlNames';
import { Images } from '@/components/look/images';
import { BOTTOM_TAB_HEIGHT } from '@/components/look/tabs';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';
import { Animated, Easing, FadeIn, FadeOut } from '@/platform/animation';

type HomePopupProps = {
  unPaidList?: UnpaidFeeRecord[];
  /** The member has registered a class. */
  myRegisterClassCheck?: boolean;
  /** False once the member has closed the card. */
  teachingAisPopup: boolean;
  isLogin: boolean;
  insets: EdgeInsets;
  onPress: () => void;
  /** Called with the height that the card covers at the end of the page. */
  onCover: (height: number) => void;
};

/** The space above and below the card. */
const GAP = 8;

/** A card above the tab bar that reminds a member to pay a fee, or else to register a class. */
export function HomePopup({
  unPaidList,
  myRegisterClassCheck,
  teachingAisPopup,
  isLogin,
  insets,
  onPress,
  onCover,
}: HomePopupProps) {
  const navigation = useNavigation();
  const pay = usePayFee();
  const unpaid = unPaidList?.[0];
  const shown = isLogin && teachingAisPopup && (!!unpaid || !myRegisterClassCheck);
  useEffect(() => {
    if (!shown) onCover(0);
  }, [shown, onCover]);
  if (!shown) return null;

  const open = () => (unpaid ? pay(unpaid) : navigation.navigate('ClassRegister'));

  return (
    <Animated.View
      entering={FadeIn.duration(200)}
      exiting={FadeOut.duration(200).easing(Easing.linear)}
      style={[styles.card, { bottom: BOTTOM_TAB_HEIGHT + insets.bottom / 2 + GAP }]}
      onLayout={({ nativeEvent: { layout } }) => onCover(layout.height + 2 * GAP)}
    >
      <View style={styles.row}>
        <Image source={Images.ic_home_popup} style={styles.badge} />
        <Text style={styles.message}>
          {unpaid
            ? '혹시 잊으셨나요?\n수업의 교구/재료비가 결제되지 않았어요 :)'
            : '문화센터 회원은 \nQR을 스캔하여 수업을 등록해주세요.'}
        </Text>
      </View>
      <Touchable style={styles.button} onPress={open}>
        <Text style={styles.label}>{unpaid ? '결제 바로가기' : '수업 등록하기'}</Text>
      </Touchable>
      <Touchable aria-label={ControlName.close} hitSlop={12} style={styles.close} onPress={onPress}>
        <Image source={Images.ic_x_white} style={styles.cross} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 10,
    right: 10,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.main,
    boxShadow: '0 4px 16px rgba(17, 17, 17, 0.2)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 24 },
  badge: { width: 48, height: 48, borderRadius: 24, backgroundColor: colors.white },
  message: { flex: 1, ...textSize.body, color: colors.white },
  button: {
    height: 44,
    marginTop: 14,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  label: { ...textSize.body, fontWeight: 'bold', color: colors.main },
  close: { position: 'absolute', top: 14, right: 14 },
  cross: { width: 18, height: 18 },
});
