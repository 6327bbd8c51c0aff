import { Image, StyleSheet, View } from 'react-native';

import { ControlName } from '@/components/controls/controlNames';
import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

/** Invites a member without a class to register one. */
export function RegistrationBanner({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation();
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Image source={Images.ic_home_popup} style={styles.picture} />
        <Text style={styles.message}>{'문화센터 회원은 \nQR을 스캔하여 수업을 등록해주세요.'}</Text>
      </View>
      <Touchable style={styles.button} onPress={() => navigation.navigate('ClassRegister')}>
        <Text style={styles.label}>수업 등록하기</Text>
      </Touchable>
      <Touchable aria-label={ControlName.close} hitSlop={14} style={styles.close} onPress={onClose}>
        <Image source={Images.ic_delete_12} style={styles.cross} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 12, backgroundColor: 'rgba(76, 117, 255, 0.12)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 24 },
  picture: { width: 48, height: 48, borderRadius: 24, backgroundColor: colors.white },
  message: { flex: 1, ...textSize.body, color: colors.black },
  button: {
    height: 46,
    marginTop: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.main,
  },
  label: { ...textSize.body, fontWeight: 'bold', color: colors.white },
  close: { position: 'absolute', top: 14, right: 14 },
  cross: { width: 14, height: 14 },
});
