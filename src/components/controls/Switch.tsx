import { use, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { useStateOf } from '@/base/useStateOf';
import { Images } from '@/components/look/images';
import { colors } from '@/components/look/theme';
import { askQuestion } from '@/components/overlays/questions';
import { Touchable } from '@/components/pressing/Touchable';
import { RowTitle } from '@/components/settings/RowTitle';
import { Animated, interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from '@/platform/animation';

type SwitchProps = {
  width?: number;
  isOn?: boolean;
  /** Called after each flip; the switch doesn't wait for what the owner does then. */
  onToggle?: (isOn: boolean) => void;
  /** The question to ask before switching off, if `isShowPopupWhenToggleOff`. */
  popupMessage?: string;
  isShowPopupWhenToggleOff?: boolean;
  /** The name for screen readers; inside a `Row` the default is its title. */
  'aria-label'?: string;
};

export default function Switch({
  width = 42,
  isOn,
  onToggle,
  popupMessage = '',
  isShowPopupWhenToggleOff = false,
  'aria-label': label,
}: SwitchProps) {
  const title = use(RowTitle);
  const [on, setOn] = useStateOf<boolean>(isOn, (last = false) => isOn ?? last);
  const progress = useSharedValue(on ? 0 : 1); // the opposite: the switch slides into place when it appears
  useEffect(() => {
    progress.set(withTiming(on ? 1 : 0));
  }, [on, progress]);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: -18 + 18 * progress.get() }],
    backgroundColor: interpolateColor(progress.get(), [0, 1], [colors.gray8, colors.main]),
  }));

  async function press() {
    if (on && isShowPopupWhenToggleOff && !(await askQuestion(popupMessage))) return;
    setOn(!on);
    onToggle?.(!on);
  }

  return (
    <Touchable role="switch" aria-checked={on} aria-label={label ?? title} hitSlop={10} onPress={press}>
      <View style={[styles.track, { width }]}>
        <Animated.View style={[styles.strip, { width: 2 * width - 22 }, slide]}>
          <Image source={Images.ic_toggle_on} style={[Images.size.ic_toggle_on, styles.onIcon]} />
          <View style={styles.knob} />
          <Image source={Images.ic_toggle_off} style={[Images.size.ic_toggle_off, styles.offIcon]} />
        </Animated.View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { height: 24, borderRadius: 12, overflow: 'hidden' },
  strip: { position: 'absolute', top: 0, left: 0, height: 24, flexDirection: 'row', alignItems: 'center' },
  onIcon: { marginLeft: 6.5, marginRight: 2.5 },
  knob: { width: 20, height: 20, borderRadius: 10, backgroundColor: colors.white },
  offIcon: { marginLeft: 4.5 },
});
