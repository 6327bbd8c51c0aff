import { StyleSheet, View } from 'react-native';

import { TAB_BAR_HEIGHT, TabBar, type TabBarProps } from '@/components/list/TabBar';

type ShopCategory1ListProps = { tabBarProps: TabBarProps; loading: boolean };

/** The categories as tabs. Their space is reserved while they load, so that the products below don't jump. */
export function ShopCategory1List({ tabBarProps, loading }: ShopCategory1ListProps) {
  return loading ? <View style={styles.place} /> : <TabBar {...tabBarProps} scrolls />;
}

const styles = StyleSheet.create({ place: { height: TAB_BAR_HEIGHT } });
