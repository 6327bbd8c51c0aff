import { StyleSheet, View } from 'react-native';

import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type ClassPlaceTabBarProps = {
  tabList: readonly { title: string; count?: number }[];
  activeIndex: number;
  onTabPress: (index: number) => void;
};

/** The tabs of a place's page. */
export const ClassPlaceTabBar = ({ tabList, activeIndex, onTabPress }: ClassPlaceTabBarProps) => (
  <View role="tablist" style={styles.bar}>
    {tabList.map(({ title, count }, index) => {
      const look = index === activeIndex ? styles.active : styles.other;
      return (
        <Touchable
          key={title}
          role="tab"
          aria-selected={index === activeIndex}
          style={styles.tab}
          onPress={() => onTabPress(index)}
        >
          <Text style={[AppTheme.h2n, look]}>{title}</Text>
          {count !== undefined && <Text style={[AppTheme.font12, styles.count, look]}>{count}</Text>}
          {index === activeIndex && <View style={styles.mark} />}
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 54,
    borderBottomWidth: 1,
    borderBottomColor: colors.grayD,
    backgroundColor: colors.white,
  },
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  active: { fontWeight: 'bold', color: colors.black },
  other: { color: colors.gray8 },
  count: { marginLeft: 4, bottom: 4 },
  mark: { position: 'absolute', left: 0, right: 0, bottom: -1, height: 4, backgroundColor: colors.black },
});
