import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ControlName } from '@/components/controls/controlNames';
import { Images } from '@/components/look/images';
import { Touchable } from '@/components/pressing/Touchable';
import { useGoBack } from '@/navigation/navigation';

/** The touch area around the cross. */
export const CROSS_MARGIN = 20;

/** A background that makes white icons visible on bright pictures. On black it can't be seen. */
export const shade = { borderRadius: 17, backgroundColor: 'rgba(0, 0, 0, 0.35)' };

/** The button that closes a viewer without a header. */
export function CloseCross({ style }: { style?: StyleProp<ViewStyle> }) {
  const goBack = useGoBack();
  const { right } = useSafeAreaInsets();
  return (
    <Touchable aria-label={ControlName.close} style={[styles.button, { marginRight: right }, style]} onPress={goBack}>
      <View style={styles.ground} />
      <Image source={Images.ic_x_white_big} style={Images.size.ic_x_white_big} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { padding: CROSS_MARGIN },
  ground: { position: 'absolute', inset: CROSS_MARGIN - 8, ...shade },
});
