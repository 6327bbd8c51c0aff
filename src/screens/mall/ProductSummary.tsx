import { StyleSheet, View } from 'react-native';

import type { ProductCardRecord, ProductRecord } from '@/api/shop';
import { ProductImageStatusCode } from '@/base/constants';
import { inWon } from '@/base/price';
import { YesNo } from '@/base/utils';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Flags } from '@/components/products/Flags';
import Swiper from '@/components/swiper/Swiper';
import { Price } from '@/components/text/Price';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';
import { Picture } from '@/platform/Picture';
import { useWindow } from '@/platform/useWindow';

import { picturesOf } from './pictures';

type ProductSummaryProps = {
  /** The product, or its shorter record from a list until the product has loaded. */
  product: ProductCardRecord & Partial<ProductRecord>;
};

/** The photos, name, price and delivery fee of a product. */
export function ProductSummary({ product }: ProductSummaryProps) {
  const navigation = useNavigation();
  const { width } = useWindow();
  const height = (width * 14) / 13;
  const photos = picturesOf(product, ProductImageStatusCode.Image);
  const { dlvyFee, stdrAmount } = product; // missing in the records of lists
  return (
    <View>
      {photos.length > 0 && (
        <Swiper
          data={photos}
          width={width}
          height={height}
          loop={photos.length > 1}
          scrollEnabled={photos.length > 1}
          renderItem={({ item, index }) => (
            <Touchable
              role="img"
              aria-label={`${product.prductNm} 사진 ${index + 1}`}
              style={[styles.photo, { width, height }]}
              onPress={() => navigation.navigate('ImageZoomViewer', { imageList: photos, image: item.imagePath })}
            >
              <Picture uri={item.imagePath} />
            </Touchable>
          )}
        />
      )}
      <View style={styles.texts}>
        <Flags isNew={YesNo(product.newAt)} best={YesNo(product.bestAt) && 'BEST'} style={styles.flags} />
        {product.prductNm ? (
          <Text role="heading" style={styles.name}>
            {product.prductNm}
          </Text>
        ) : null}
        {/* Nearly every product has a description: its line is reserved until it has loaded. */}
        {product.prductDc !== '' && <Text style={styles.description}>{product.prductDc ?? ' '}</Text>}
        <Price large slePc={product.slePc} purchsPc={product.purchsPc} dscntPc={product.dscntPc} style={styles.price} />
        <View style={styles.delivery}>
          <Text style={[AppTheme.h3, AppTheme.bold]}>배송정보</Text>
          <View style={styles.fee}>
            <Text style={styles.quiet}>배송비</Text>
            <Text style={AppTheme.h3}>{dlvyFee === undefined ? ' ' : inWon(dlvyFee)}</Text>
          </View>
          <Text style={styles.quiet}>
            {stdrAmount === undefined ? ' ' : `${inWon(stdrAmount)} 이상 구매 시 무료배송`}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { backgroundColor: colors.white },
  texts: { paddingHorizontal: 20, paddingTop: 20, paddingBottom: 30 },
  flags: { marginBottom: 12 },
  name: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: colors.black },
  description: { marginTop: 6, ...textSize.body, color: colors.gray8 },
  price: { marginTop: 16 },
  delivery: { marginTop: 24, padding: 16, rowGap: 8, borderRadius: 6, backgroundColor: colors.grayF },
  fee: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  quiet: { ...textSize.body, color: '#666' },
});
