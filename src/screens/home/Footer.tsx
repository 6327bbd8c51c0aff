import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Company } from '@/base/settings';
import { Chevron } from '@/components/controls/Chevron';
import { Images } from '@/components/look/images';
import { BOTTOM_TAB_HEIGHT } from '@/components/look/tabs';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';
import { openAddress } from '@/platform/openAddress';

const profiles = [
  { label: '사진 채널', image: 'ic_insta_white', url: Company.photoProfileUrl },
  { label: '동영상 채널', image: 'ic_youtube_white', url: Company.videoChannelUrl },
] as const;

const open = async (url: string) => {
  if (url) await openAddress(url).catch(() => undefined);
};

/** The company that runs the service, with its links. Its margin keeps it above the tab bar. */
export function Footer() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { marginBottom: BOTTOM_TAB_HEIGHT + bottom / 2 }]}>
      <Touchable role="link" style={AppTheme.flex1} onPress={() => navigation.navigate('CompanyInfo')}>
        <View style={styles.row}>
          <Text style={AppTheme.font12}>{`${Company.name} 사업자 정보`}</Text>
          <Chevron direction="right" />
        </View>
        <Text style={styles.latinName}>{Company.latinName}</Text>
      </Touchable>
      {profiles.map(({ label, image, url }) => (
        <Touchable key={label} role="link" aria-label={label} style={styles.profile} onPress={() => open(url)}>
          <Image source={Images[image]} style={Images.size[image]} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 20,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: colors.grayE,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  latinName: { marginTop: 6, ...textSize.small, color: colors.gray8 },
  profile: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(17, 17, 17, 0.3)',
  },
});
