import { Image, StyleSheet, View } from 'react-native';

import type { ProductRecord } from '@/api/shop';
import { inWon } from '@/base/price';
import { Stepper } from '@/components/controls/Stepper';
import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

import { orderBounds, piecePrice, type ChosenOption } from './purchase';

type ChosenOptionRowProps = {
  product: ProductRecord;
  option: ChosenOption;
  /** All chosen options: they share one stock. */
  chosen: ChosenOption[];
  onChange: (by: 1 | -1) => void;
  /** Missing if the product has only one option. */
  onRemove?: () => void;
};

export function ChosenOptionRow({ product, option, chosen, onChange, onRemove }: ChosenOptionRowProps) {
  const { least, room } = orderBounds(product, chosen);
  const { count } = option;
  const isReduced = option.aditPc === 0 && product.slePc > product.purchsPc;
  return (
    <View style={styles.row}>
      <Text style={[styles.name, onRemove && styles.beside]}>{option.optnNm}</Text>
      <View style={styles.line}>
        <Stepper count={count} canLower={count > least} canRaise={room > 0} onChange={onChange} />
        <View style={styles.prices}>
          {isReduced && <Text style={styles.list}>{inWon(product.slePc * count)}</Text>}
          <Text style={styles.price}>{inWon(piecePrice(product, option) * count)}</Text>
        </View>
      </View>
      {onRemove && (
        <Touchable aria-label={`${option.optnNm} 삭제`} style={styles.remove} onPress={onRemove}>
          <Image source={Images.ic_delete_12} style={styles.cross} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: 20, marginBottom: 10, padding: 14, borderRadius: 6, backgroundColor: colors.grayF },
  name: { ...textSize.body, color: colors.black },
  beside: { paddingRight: 30 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    marginTop: 10,
  },
  prices: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: 6,
  },
  list: { ...textSize.small, textDecorationLine: 'line-through', color: colors.gray8 },
  price: { ...textSize.large, fontWeight: 'bold', color: colors.black },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 12, height: 12 },
});
