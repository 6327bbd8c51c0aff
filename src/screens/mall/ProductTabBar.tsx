import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useWindow } from '@/platform/useWindow';

export const PRODUCT_TAB_HEIGHT = 57;

type ProductTabBarProps = { titles: string[]; index: number; onPress: (index: number) => void };

/** Tabs that scroll to the cards below them. No tab is marked while the page shows what follows the cards. */
export function ProductTabBar({ titles, index, onPress }: ProductTabBarProps) {
  const { width } = useWindow();
  return (
    <View role="tablist" style={[styles.bar, titles.length > 3 && styles.full]}>
      {titles.map((title, i) => (
        <Touchable
          key={i}
          role="tab"
          aria-selected={i === index}
          style={[styles.tab, i === index && styles.marked]}
          onPress={() => onPress(i)}
        >
          <Text style={[styles.title, width < 360 && styles.small, i === index && styles.current]}>{title}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: PRODUCT_TAB_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    borderBottomWidth: 1,
    borderBottomColor: colors.grayE,
    backgroundColor: colors.white,
  },
  full: { justifyContent: 'space-between', paddingHorizontal: 20 },
  tab: {
    minWidth: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  marked: { borderColor: colors.black },
  title: { fontSize: 15, color: colors.gray8 },
  small: { fontSize: 13 },
  current: { fontWeight: 'bold', color: colors.black },
});
