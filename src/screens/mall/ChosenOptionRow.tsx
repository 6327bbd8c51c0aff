import { Image, StyleSheet, View } from 'react-native';

import type { ProductRecord } from '@/api/shop';
import { amount } from '@/base/price';
import { ControlName } from '@/components/controlNames';
import { Images } from '@/components/images';
import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { Touchable } from '@/components/Touchable';

import { boundsOf, priceOf, type ChosenOption } from './purchase';

type ChosenOptionRowProps = {
  product: ProductRecord;
  option: ChosenOption;
  /** All options share the stock. */
  chosen: ChosenOption[];
  onChange: (by: 1 | -1) => void;
  /** Absent where the option is the only one. */
  onRemove?: () => void;
};

export function ChosenOptionRow({ product, option, chosen, onChange, onRemove }: ChosenOptionRowProps) {
  const { least, room } = boundsOf(product, chosen);
  const { count } = option;
  const isReduced = (product.slePc ?? 0) > (product.purchsPc ?? 0) && option.aditPc === 0;
  return (
    <View style={styles.row}>
      <Text style={[styles.name, onRemove && styles.beside]}>{option.optnNm}</Text>
      <View style={styles.line}>
        <View style={styles.stepper}>
          <Step name={ControlName.minus} image="ic_minus_10" disabled={count <= least} onPress={() => onChange(-1)} />
          <Text aria-live="polite" style={styles.count}>
            {count}
          </Text>
          <Step name={ControlName.plus} image="ic_plus_9" disabled={room <= 0} onPress={() => onChange(1)} />
        </View>
        <View style={styles.prices}>
          {isReduced && <Text style={styles.list}>{`${amount((product.slePc ?? 0) * count)}원`}</Text>}
          <Text style={styles.price}>{`${amount(priceOf(product, option) * count)}원`}</Text>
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

type StepProps = { name: string; image: 'ic_minus_10' | 'ic_plus_9'; disabled: boolean; onPress: () => void };

const Step = ({ name, image, disabled, onPress }: StepProps) => (
  <Touchable aria-label={name} disabled={disabled} style={styles.step} onPress={onPress}>
    <Image source={Images[image]} style={[Images.size[image], disabled && styles.faint]} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { marginHorizontal: 20, marginBottom: 10, padding: 14, borderRadius: 6, backgroundColor: colors.grayF },
  name: { fontSize: 14, lineHeight: 20, color: colors.black },
  beside: { paddingRight: 30 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    marginTop: 10,
  },
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.grayD,
    backgroundColor: colors.white,
  },
  step: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.25 },
  count: { minWidth: 32, fontSize: 14, textAlign: 'center', color: colors.black },
  prices: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: 6,
  },
  list: { fontSize: 12, textDecorationLine: 'line-through', color: colors.gray8 },
  price: { fontSize: 16, fontWeight: 'bold', color: colors.black },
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
