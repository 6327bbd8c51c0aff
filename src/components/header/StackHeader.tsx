import { getHeaderTitle } from '@react-navigation/elements';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Column, fillsWindow } from '@/components/look/Column';
import { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

import { HEADER_HEIGHT, HeaderTitleStyle } from './Header';

/** A title between the buttons. The library's own header can do much more, but renders noticeably slower. */
export function StackHeader({
  options,
  route,
  back,
  style,
}: NativeStackHeaderProps & { style?: StyleProp<ViewStyle> }) {
  const { top, left, right } = useSafeAreaInsets();
  const canGoBack = back !== undefined;
  const title = getHeaderTitle(options, route.name);
  const sides = fillsWindow(route.name) && { paddingLeft: SIDE + left, paddingRight: SIDE + right };
  return (
    <Column route={route.name} style={[styles.bar, { height: HEADER_HEIGHT + top, paddingTop: top }, sides, style]}>
      <View style={styles.side}>{options.headerLeft?.({ canGoBack })}</View>
      {title !== '' && (
        <Text role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
      <View style={[styles.side, styles.end]}>{options.headerRight?.({ canGoBack })}</View>
    </Column>
  );
}

const SIDE = 11;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SIDE, backgroundColor: colors.white },
  side: { flexGrow: 1, flexBasis: 0, minWidth: 45, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end' },
  title: { ...HeaderTitleStyle, flexShrink: 1 },
});
