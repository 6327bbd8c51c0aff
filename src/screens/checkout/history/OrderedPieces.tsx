import { StyleSheet, View } from 'react-native';

import type { OrderedProduct } from '@/api/shop';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** How many pieces of a product were ordered, and with which option. */
export const OrderedPieces = ({ orderQy, optionList }: Pick<OrderedProduct, 'orderQy' | 'optionList'>) => (
  <View style={styles.row}>
    <Text style={styles.text}>수량 : {orderQy}개</Text>
    <View style={AppTheme.line} />
    <Text style={styles.text}>옵션 : {optionList?.first()?.optnNm ?? ''}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { flexShrink: 1, ...textSize.small, color: colors.gray8 },
});
