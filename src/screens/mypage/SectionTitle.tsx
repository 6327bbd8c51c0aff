import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/components/look/images';
import AppTheme from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

import { CountBadge } from './CountBadge';

type SectionTitleProps = { title: string; count?: number; onPress: () => void };

/** The title of a part of the member's tab. A press opens the whole list. */
export const SectionTitle = ({ title, count, onPress }: SectionTitleProps) => (
  <Touchable style={styles.row} onPress={onPress}>
    <Text style={AppTheme.h1}>{title}</Text>
    {count !== undefined && <CountBadge count={count} />}
    <View style={AppTheme.flex1} />
    <Image source={Images.icon_arrow_back} style={Images.size.icon_arrow_back} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center' },
});
