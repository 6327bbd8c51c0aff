import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { YesNo } from '@/base/utils';
import { missionPicture, type MissionCell } from '@/components/campaigns/MissionIcons';
import { NewMark } from '@/components/campaigns/NewMark';
import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

import { Ring } from './Ring';

type MissionCardProps = {
  info: MissionCell;
  /** A placeholder for a future badge. */
  disabled: boolean;
  onPress: () => void;
};

/** A mission in the grid: its badge, or a lock until it is completed. */
export function MissionCard({ info, disabled, onPress }: MissionCardProps) {
  const [pressed, setPressed] = useState(false);
  const { misnNm, newestAt } = info;
  const picture = missionPicture(info);
  const press = () => {
    onPress();
    setPressed(true);
  };
  return (
    <Touchable aria-label={disabled ? '준비 중인 배지' : undefined} style={styles.cell} onPress={press}>
      <View style={styles.frame}>
        {disabled ? (
          <View style={styles.empty}>
            <Image source={Images.ic_lock_empty} style={Images.size.ic_lock_empty} />
          </View>
        ) : (
          picture && <Image source={Images[picture]} style={[Images.size[picture], styles.picture]} />
        )}
        {YesNo(newestAt) && <NewMark style={styles.mark} />}
      </View>
      {!disabled && (
        <Text numberOfLines={2} style={styles.name}>
          {misnNm}
        </Text>
      )}
      <Ring onPress={pressed} onEnd={() => setPressed(false)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center' },
  frame: { width: '100%', height: 106.5, alignItems: 'center', justifyContent: 'center' },
  picture: { maxWidth: '100%', resizeMode: 'contain' },
  empty: {
    position: 'absolute',
    top: 18,
    width: 74,
    height: 74,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { top: 8, right: 12 },
  name: { height: 36, marginTop: 4, ...textSize.small, textAlign: 'center', color: colors.black },
});
