import { StyleSheet, View } from 'react-native';

import type { ClassPlaceRecord } from '@/api/classes';
import type { AddressRecord } from '@/api/types';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import Tag from '@/components/text/Tag';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

import { availabilityOf } from './availability';

type BottomLocationCardProps = { info: ClassPlaceRecord; standardAddress: AddressRecord | undefined };

/** The card of the place whose pin was pressed, at the bottom of the map. */
export function BottomLocationCard({ info, standardAddress }: BottomLocationCardProps) {
  const navigation = useNavigation();
  const { bcncNo, bcncNm, fullAdres } = info;
  const availability = availabilityOf(info);
  return (
    <Touchable
      hitSlop={{ top: 20 }}
      style={styles.card}
      onPress={() => bcncNo && navigation.navigate('LocationDetail', { bcncNo, locationInfo: standardAddress })}
    >
      <View style={AppTheme.flex1}>
        <Text style={AppTheme.h2}>{bcncNm}</Text>
        <Text style={styles.address}>{fullAdres}</Text>
      </View>
      {availability && (
        <View style={styles.badge}>
          <Tag label={availability} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 20,
    backgroundColor: colors.white,
    boxShadow: '0 -3px 12px rgba(0, 0, 0, 0.1)',
  },
  address: { marginTop: 4, ...textSize.small, color: colors.gray8 },
  badge: { borderRadius: 4, overflow: 'hidden', pointerEvents: 'none' },
});
