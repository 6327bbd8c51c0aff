import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** The number of entries, shown beside a title. */
export const CountBadge = ({ count }: { count: number }) => (
  <View style={styles.badge}>
    <Text style={styles.count}>{count}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    height: 20,
    marginLeft: 6,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.black,
  },
  count: { fontSize: 12, lineHeight: 16, fontWeight: 'bold', color: colors.white },
});
