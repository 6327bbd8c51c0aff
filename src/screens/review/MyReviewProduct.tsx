import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { deleteShopProductReview, getMyReviewProcuctList, type ProductReviewRecord } from '@/api/shop';
import { useEventEmitter } from '@/base/eventBus';
import { dateText, YesNo } from '@/base/utils';
import EmptyContent from '@/components/loading/EmptyContent';
import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { reviewedRowEvent } from '@/components/reviews/events';
import { Text } from '@/components/text/Text';
import { useNavigation, useRoute } from '@/navigation/navigation';

import { deleteReview } from './deleteReview';
import { OrderedProduct } from './OrderedProduct';
import { CardButton, Chips, ReviewCard } from './ReviewCard';
import { ReviewSummary } from './ReviewSummary';
import { ReviewTabs, useReviews, useTabIndex } from './ReviewTabs';

const products = {
  queryName: 'MyReviewProcuctList' as const,
  load: getMyReviewProcuctList,
  unreviewedKeyOf: ({ orderId, prductId, optnId }: ProductReviewRecord) => `${orderId}/${prductId}/${optnId}`,
};

/** The member's reviews of products, and the ordered products that she can still review. */
export default function MyReviewProduct() {
  const navigation = useNavigation();
  const [index, setIndex] = useTabIndex(useRoute<'MyReviewProduct'>().params, true);
  const written = useReviews(products, 'Y');
  const writable = useReviews(products, 'N');
  const openMall = () => navigation.navigate('Shop');

  return (
    <ReviewTabs
      title="상품 리뷰"
      index={index}
      onIndex={setIndex}
      written={{
        list: written,
        empty: '작성하신 리뷰 내역이 없습니다.',
        renderItem: (review) => <WrittenRow review={review} />,
      }}
      writable={{
        list: writable,
        empty: (
          <EmptyContent
            message={'구매하지 않아도 리뷰를 작성할 수 있어요!\n수업에서 경험한 내용을 작성해 보세요.'}
            subContent={
              <View style={styles.mall}>
                <CardButton label="옐루몰 바로가기" onPress={openMall} />
              </View>
            }
          />
        ),
        footer: (
          <Touchable role="link" style={styles.footer} onPress={openMall}>
            <Text style={styles.note}>
              * 구매하지 않은 제품도 리뷰를 작성할 수 있어요.
              <Text style={styles.link}>{' 옐루몰 바로가기'}</Text>
            </Text>
          </Touchable>
        ),
        renderItem: (review) => <WritableRow key={reviewedRowEvent(review)} review={review} />,
      }}
    />
  );
}

function WrittenRow({ review }: { review: ProductReviewRecord }) {
  const navigation = useNavigation();
  const { reviewNo, reviewImageList, registDt } = review;
  if (!reviewNo) return null;
  const read = () => navigation.navigate('MyReviewProductDetail', { reviewNo });
  return (
    // No button for screen readers: they use the buttons inside, and open the review by its text.
    <Touchable accessible={false} role="presentation" tabIndex={-1} onPress={read}>
      <ReviewCard>
        <OrderedProduct
          chips={<Chips names={['옐루몰', ...(YesNo(review.buyAt) ? ['구매 리뷰'] : [])]} />}
          name={review.prductNm}
          quantity={review.orderQy ?? 0}
          option={review.optnNm}
        />
        <ReviewSummary
          score={review.reviewScore}
          date={dateText(registDt, 'yyyy.MM.dd')}
          text={review.reviewCn}
          lines={4}
          pictures={reviewImageList}
          onRead={read}
          onChange={() => navigation.navigate('ShopProductReviewWrite', { product: review })}
          onDelete={() => void deleteReview(() => deleteShopProductReview(reviewNo))}
        />
      </ReviewCard>
    </Touchable>
  );
}

function WritableRow({ review }: { review: ProductReviewRecord }) {
  const navigation = useNavigation();
  const [written, setWritten] = useState(false);
  useEventEmitter(reviewedRowEvent(review), () => setWritten(true));
  return (
    <ReviewCard>
      <OrderedProduct
        picture={review.imageList?.[0]?.imagePath}
        chips={<Chips names={['옐루몰']} />}
        name={review.prductNm}
        quantity={review.orderQy ?? 0}
        option={review.optnNm}
      />
      {!written && !YesNo(review.exctAt) && (
        <CardButton
          label="제품 리뷰 작성"
          onPress={() => navigation.navigate('ShopProductReviewWrite', { product: review })}
        />
      )}
    </ReviewCard>
  );
}

const styles = StyleSheet.create({
  mall: { width: '85%', marginTop: -5 },
  footer: { minHeight: 44, justifyContent: 'center', marginHorizontal: 20 },
  note: { ...textSize.small, color: colors.gray8 },
  link: { textDecorationLine: 'underline', color: colors.black },
});
