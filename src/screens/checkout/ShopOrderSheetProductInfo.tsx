import { Fragment } from 'react';
import { View } from 'react-native';

import type { ProductOrderLine } from '@/api/shop';
import AppTheme from '@/components/look/theme';
import { FoldingBlock } from '@/components/orders/Block';
import { ProductLine } from '@/components/orders/OrderLine';
import { Text } from '@/components/text/Text';

/** The ordered products. */
export const ShopOrderSheetProductInfo = ({ productList }: { productList: ProductOrderLine[] }) => (
  <FoldingBlock title="주문제품" summary={<Text style={AppTheme.h2n}>{productList.length}개</Text>}>
    {productList.map((line, index) => (
      <Fragment key={line.tmprSn}>
        {index > 0 && <View style={AppTheme.hr} />}
        <ProductLine line={line} />
      </Fragment>
    ))}
  </FoldingBlock>
);
