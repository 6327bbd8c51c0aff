import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import Button, { ButtonType } from '@/components/controls/Button';
import { Images } from '@/components/look/images';
import AppTheme, { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

/** Tells that the new password is set, and leads back to the sign-in. */
export default function FindComplete() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.middle}>
        <View style={styles.circle}>
          <Image source={Images.ic_check_on_10} style={Images.size.ic_check_on_10} />
        </View>
        <Text role="heading" style={[AppTheme.tit, styles.title]}>
          비밀번호 재설정이{'\n'}완료되었습니다.
        </Text>
      </View>
      <Image source={Images.img_character} style={[Images.size.img_character, styles.character]} />
      <Button label="로그인" type={ButtonType.activatedBlue} onPress={() => navigation.popToTop()} isBottom />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  circle: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 24,
    borderRadius: 40,
    backgroundColor: 'rgba(76, 117, 255, 0.15)',
  },
  title: { textAlign: 'center', lineHeight: 34 },
  /** Shrinks on small phones, where the text needs the room. */
  character: { flexShrink: 1, alignSelf: 'flex-end', marginRight: -20, marginBottom: -20, resizeMode: 'contain' },
});
