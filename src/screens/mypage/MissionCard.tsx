import { Image, StyleSheet, View } from 'react-native';

import { YesNo } from '@/base/utils';
import { missionPicture, type MissionCell } from '@/components/campaigns/MissionIcons';
import { NewMark } from '@/components/campaigns/NewMark';
import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

import { SectionTitle } from './SectionTitle';

const COUNT = 4;

/** The member's first missions. A press opens the screen with all of them. */
export function MissionCard({ missionList }: { missionList?: readonly MissionCell[] }) {
  const navigation = useNavigation();
  if (!missionList?.length) return null;
  const open = () => navigation.navigate('YeluMission');
  return (
    <View>
      <SectionTitle title="옐루미션" onPress={open} />
      <View style={styles.row}>
        {missionList.slice(0, COUNT).map((info) => (
          <MissionThumbnail key={info.misnId} info={info} onPress={open} />
        ))}
      </View>
    </View>
  );
}

type MissionThumbnailProps = { info: MissionCell; onPress: () => void };

function MissionThumbnail({ info, onPress }: MissionThumbnailProps) {
  const { misnNm, newestAt } = info;
  const picture = missionPicture(info);
  return (
    <Touchable style={styles.badge} onPress={onPress}>
      <View style={styles.square}>
        {picture && <Image source={Images[picture]} style={styles.picture} />}
        {YesNo(newestAt) && <NewMark style={styles.mark} />}
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {misnNm}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  badge: { width: `${100 / COUNT}%`, alignItems: 'center' },
  square: { width: '100%', aspectRatio: 1, padding: 4 },
  picture: { width: '100%', height: '100%', resizeMode: 'contain' },
  mark: { top: 6, right: 8 },
  name: { height: 36, ...textSize.small, textAlign: 'center', color: colors.black },
});
