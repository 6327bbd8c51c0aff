import { StyleSheet, View } from 'react-native';

import { inWon } from '@/base/price';
import { Stepper } from '@/components/controls/Stepper';
import AppTheme, { colors } from '@/components/look/theme';
import { OrderLine } from '@/components/orders/OrderLine';
import { Text } from '@/components/text/Text';
import { useParams } from '@/navigation/navigation';

import { ExchangeNote } from './notes';
import { OrderCancelForm } from './OrderCancelForm';
import { OrderedPieces } from './OrderedPieces';

/** The stepper only shows the amount: an order can only be cancelled as a whole. */
const noChange = () => undefined;

/** Cancels an order of the mall that hasn't left the warehouse. */
export default function MyShopOrderCancel() {
  const order = useParams<'MyShopOrderCancel'>().orderInfo;
  if (!order) return null;
  return (
    <OrderCancelForm order={order} orderTy="P" note={<ExchangeNote />}>
      {order.dlvyList
        .flatMap(({ productList }) => productList)
        .map(({ prductNm, imageList, orderQy, optionList, slePc }, index) => (
          <View key={index} style={[styles.line, index > 0 && styles.ruled]}>
            <OrderLine name={prductNm} picture={imageList?.first()?.imagePath}>
              <OrderedPieces {...{ orderQy, optionList }} />
              <Text style={AppTheme.h1}>{inWon(slePc)}</Text>
              <Stepper count={orderQy} canLower={false} canRaise={false} onChange={noChange} style={styles.stepper} />
            </OrderLine>
          </View>
        ))}
    </OrderCancelForm>
  );
}

const styles = StyleSheet.create({
  line: { paddingBottom: 12 },
  ruled: { paddingTop: 20, borderTopWidth: 1, borderTopColor: colors.grayE },
  stepper: { alignSelf: 'flex-start' },
});
