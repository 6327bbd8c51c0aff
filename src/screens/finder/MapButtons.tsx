import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';

import { ControlName } from '@/components/controls/controlNames';
import { Images } from '@/components/look/images';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type MapButtonProps = { onPress: () => void };

/** Searches for places around the point that the map was moved to. */
export const LocationSearchButton = ({ isSearching, onPress }: MapButtonProps & { isSearching: boolean }) => (
  <Touchable style={[styles.button, styles.search]} hitSlop={6} onPress={onPress}>
    <View style={styles.icon}>
      {isSearching ? (
        <ActivityIndicator size={14} color={colors.main} />
      ) : (
        <Image source={Images.ic_refresh} style={Images.size.ic_refresh} />
      )}
    </View>
    <Text style={[AppTheme.font12, AppTheme.textMain]}>{'현재위치에서 검색\u200b'}</Text>
  </Touchable>
);

/** Shows the places around the phone. */
export const LocationCurrentPlaceButton = ({ onPress }: MapButtonProps) => (
  <Touchable aria-label={ControlName.myPosition} style={[styles.button, styles.position]} onPress={onPress}>
    <Image source={Images.ic_location} style={Images.size.ic_location} />
  </Touchable>
);

/** Opens the list of the places on the map. */
export const LocationToggleButton = ({ onPress }: MapButtonProps) => (
  <Touchable style={[styles.button, styles.toggle]} hitSlop={4} onPress={onPress}>
    <View style={styles.bars}>
      <View style={styles.bar} />
      <View style={styles.bar} />
      <View style={styles.bar} />
    </View>
    <Text style={[AppTheme.h3, AppTheme.textMain]}>리스트 보기</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
  search: { columnGap: 6, height: 36, paddingHorizontal: 16, borderRadius: 18 },
  icon: { width: 16, alignItems: 'center' },
  position: { width: 45, height: 45, borderRadius: 22.5 },
  toggle: {
    columnGap: 8,
    height: 40,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: colors.main,
    borderRadius: 20,
  },
  bars: { rowGap: 3 },
  bar: { width: 12, height: 2, borderRadius: 1, backgroundColor: colors.main },
});
