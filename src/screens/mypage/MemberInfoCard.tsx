import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { TextLink } from '@/components/text/TextLink';
import { useNavigation } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/user';

export const MemberShortcutItems = [
  { source: 'ic_regist_class', label: '수업등록', route: 'ClassRegister' },
  { source: 'ic_like_list', label: 'MY 찜', route: 'MyFavorite' },
  { source: 'ic_play_list', label: '플레이리스트', route: 'TubePick' },
  { source: 'ic_child_care', label: '자녀관리', route: 'ChildrenManagement' },
] as const;

/** The member's name and grade, with shortcuts to the screens that members use most. */
export function MemberInfoCard({ userGradeName }: { userGradeName?: string }) {
  const navigation = useNavigation();
  const { mberNcnm, mberNm, mberId } = useAppSelector(getUserInfo);
  return (
    <View>
      <View style={styles.line}>
        <Text style={styles.grade}>{`${userGradeName ?? ''} 회원`}</Text>
        <TextLink label="등급 안내" onPress={() => navigation.navigate('MemberShipGuide')} />
      </View>
      <Text style={styles.name}>
        <Text style={styles.bold}>{mberNcnm ?? mberNm ?? mberId ?? ''}</Text>님
      </Text>
      <View style={styles.shortcuts}>
        {MemberShortcutItems.map(({ source, label, route }) => (
          <Touchable key={route} style={styles.shortcut} onPress={() => navigation.navigate(route)}>
            <Image source={Images[source]} style={Images.size[source]} />
            <Text style={styles.label}>{label}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grade: { ...textSize.body, fontWeight: 'bold', color: colors.main },
  name: { marginTop: 4, ...textSize.title, color: colors.black },
  bold: { fontWeight: 'bold' },
  shortcuts: { flexDirection: 'row', marginTop: 12, borderBottomWidth: 1, borderBottomColor: colors.grayE },
  shortcut: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: 14 },
  label: { ...textSize.small, color: colors.black },
});
