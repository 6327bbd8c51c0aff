import { Image, StyleSheet, View } from 'react-native';

import { YesNo } from '@/base/utils';
import { missionPicture, type MissionCell } from '@/components/campaigns/MissionIcons';
import Button, { ButtonType } from '@/components/controls/Button';
import { useDimensionInsets } from '@/components/header/useDimensionInsets';
import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { Text } from '@/components/text/Text';

import { MissionAnimation } from './MissionAnimation';
import { hasButton, progressOf } from './missionRules';

type MissionPopupProps = {
  info: MissionCell;
  /** A placeholder for a future badge. */
  disabled: boolean;
  onMoveRoute: () => unknown;
  onShare: () => unknown;
};

/** Explains a mission and shows the member's progress, with a button that leads to it. */
export function MissionPopup({ info, disabled, onMoveRoute, onShare }: MissionPopupProps) {
  const { bottom } = useDimensionInsets();
  const progress = progressOf(info);
  const press = useGuardedPress(() => {
    if (info.route !== undefined) return onMoveRoute();
    if (info.share) return onShare();
  });
  return (
    <View style={[styles.body, { paddingBottom: bottom + 20 }]}>
      <View style={styles.picture}>
        <Badge info={info} disabled={disabled} />
      </View>
      <View style={styles.progress}>
        {progress && (
          <Text style={styles.all}>
            <Text style={styles.done}>{progress.done}</Text>
            {` / ${progress.all}`}
          </Text>
        )}
      </View>
      <Text style={styles.name}>{disabled ? '두구두구.. 어떤 배지일까요?' : info.misnNm}</Text>
      <Text style={styles.text}>
        {disabled ? '조금만 기다려주세요.' : YesNo(info.userComptAt) ? info.comptText : info.notText}
      </Text>
      {hasButton(info) && (
        <Button
          type={ButtonType.activatedBlue}
          label={info.buttonName ?? '바로가기'}
          containerStyle={styles.button}
          onPress={press}
        />
      )}
    </View>
  );
}

function Badge({ info, disabled }: Pick<MissionPopupProps, 'info' | 'disabled'>) {
  const { useAt, userComptAt, lottie } = info;
  if (disabled)
    return (
      <View style={styles.empty}>
        <Image source={Images.ic_lock_empty} style={Images.size.ic_lock_empty} />
      </View>
    );
  const picture = YesNo(useAt) ? missionPicture(info) : 'ic_lock_empty';
  const still = picture && <Image source={Images[picture]} style={Images.size[picture]} />;
  const celebrates = YesNo(useAt) && YesNo(userComptAt) && lottie;
  return (
    <View style={styles.enlarged}>
      {celebrates ? <MissionAnimation name={lottie} style={styles.animation} still={still} /> : still}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingTop: 30, paddingHorizontal: 20, backgroundColor: colors.white },
  picture: { height: 140, alignItems: 'center', justifyContent: 'center' },
  empty: { width: 74, height: 74, marginTop: 28, alignItems: 'center', justifyContent: 'center' },
  enlarged: { transform: [{ scale: 1.3 }] },
  animation: { width: 114, height: 106.5 },
  progress: { height: 40, justifyContent: 'center' },
  all: { ...textSize.large, color: colors.gray8 },
  done: { fontWeight: 'bold', color: colors.main },
  name: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', textAlign: 'center', color: colors.black },
  text: { marginTop: 6, ...textSize.body, textAlign: 'center', color: colors.gray8 },
  button: { alignSelf: 'stretch', marginTop: 24 },
});
