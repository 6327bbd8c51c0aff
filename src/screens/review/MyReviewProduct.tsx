import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { deleteShopProductReview, getMyReviewProcuctList, type ProductReviewRecord } from '@/api/shop';
import type { Flag } from '@/api/types';
import { useEventEmitter } from '@/base/eventBus';
import { YesNo } from '@/base/utils';
import EmptyContent from '@/components/EmptyContent';
import { PagedList } from '@/components/list/PagedList';
import { usePagedQuery } from '@/components/list/usePagedQuery';
import { Rating } from '@/components/Rating';
import { Text } from '@/components/Text';
import { colors, textSize } from '@/components/theme';
import { Touchable } from '@/components/Touchable';
import { useNavigation, useRoute } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';

import { deleteReview, reloadProductReviews } from './deleteReview';
import { reviewedRowEvent, ShopProductReviewModifySuccessEvent, ShopProductReviewWriteSuccessEvent } from './events';
import { OrderedProduct } from './OrderedProduct';
import { CardButton, CardButtons, Chips, Line, ReviewCard } from './ReviewCard';
import { ReviewPicture } from './ReviewPicture';
import { ReviewTabs, useTabIndex } from './ReviewTabs';
import { shownDate } from './shownDate';

const PAGE_SIZE = 10;
const TOP_SPACE = 25;

function useReviews(exstAt: Flag) {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  return usePagedQuery({
    queryKey: ['MyReviewProcuctList', exstAt],
    load: (pageNum) => getMyReviewProcuctList(exstAt, pageNum, PAGE_SIZE),
    pageOf: (body) => body.pagelist,
    keyOf: ({ reviewNo, orderId, prductId, optnId }) => reviewNo ?? `${orderId}/${prductId}/${optnId}`,
    enabled: isLogin,
  });
}

/** The member's reviews of products, and the ordered products that wait for one. */
export default function MyReviewProduct() {
  const navigation = useNavigation();
  const [index, setIndex] = useTabIndex(useRoute<'MyReviewProduct'>().params, true);
  const written = useReviews('Y');
  const writable = useReviews('N');
  useEventEmitter(ShopProductReviewWriteSuccessEvent, () => void written.refetch());
  useEventEmitter(ShopProductReviewModifySuccessEvent, () => {
    void written.refetch();
    void reloadProductReviews();
  });
  const openMall = () => navigation.navigate('Shop');

  return (
    <ReviewTabs
      title="상품 리뷰"
      index={index}
      onIndex={setIndex}
      tabs={[
        {
          key: 'review',
          title: '내 리뷰',
          count: written.latest?.myReviewCnt,
          page: (over) => (
            <PagedList
              list={written}
              over={over}
              topSpace={TOP_SPACE}
              contentStyle={styles.content}
              empty="작성하신 리뷰 내역이 없습니다."
              renderItem={(review) => <WrittenRow review={review} reload={written.refetch} />}
            />
          ),
        },
        {
          key: 'review_writable',
          title: '작성 가능한 리뷰',
          count: writable.latest?.myWritngCnt,
          page: (over) => (
            <PagedList
              list={writable}
              over={over}
              topSpace={TOP_SPACE}
              contentStyle={styles.content}
              empty={
                <EmptyContent
                  message={'구매하지 않아도 리뷰를 작성할 수 있어요!\n수업에서 경험한 내용을 작성해 보세요.'}
                  subContent={
                    <View style={styles.mall}>
                      <CardButton label="옐루몰 바로가기" onPress={openMall} />
                    </View>
                  }
                />
              }
              footer={
                <Text style={styles.note}>
                  * 구매하지 않은 제품도 리뷰를 작성할 수 있어요.
                  <Text role="link" style={styles.link} onPress={openMall}>
                    {' 옐루몰 바로가기'}
                  </Text>
                </Text>
              }
              renderItem={(review) => (
                <WritableRow key={reviewedRowEvent(review)} review={review} reload={writable.refetch} />
              )}
            />
          ),
        },
      ]}
    />
  );
}

type RowProps = { review: ProductReviewRecord; reload: () => Promise<unknown> };

function WrittenRow({ review, reload }: RowProps) {
  const navigation = useNavigation();
  const { reviewNo, reviewImageList, registDt } = review;
  if (!reviewNo) return null;
  const remove = () =>
    deleteReview(
      () => deleteShopProductReview(reviewNo),
      () => Promise.all([reload(), reloadProductReviews()]),
    );
  const read = () => navigation.navigate('MyReviewProductDetail', { reviewNo });
  return (
    // Screen readers get at the buttons inside, and read on by the text.
    <Touchable accessible={false} role="presentation" tabIndex={-1} onPress={read}>
      <ReviewCard>
        <OrderedProduct
          chips={<Chips names={['옐루몰', ...(YesNo(review.buyAt) ? ['구매 리뷰'] : [])]} />}
          name={review.prductNm}
          quantity={review.orderQy ?? 0}
          option={review.optnNm}
        />
        <Line />
        <View style={styles.stars}>
          <Rating score={review.reviewScore} starInterval={4} />
          <Text style={styles.date}>{shownDate(registDt)}</Text>
        </View>
        <Touchable style={styles.texts} onPress={read}>
          <Text numberOfLines={4} style={styles.text}>
            {review.reviewCn}
          </Text>
          <ReviewPicture pictures={reviewImageList} />
        </Touchable>
        <CardButtons
          onChange={() => navigation.navigate('ShopProductReviewWrite', { product: review })}
          onDelete={() => void remove()}
        />
      </ReviewCard>
    </Touchable>
  );
}

function WritableRow({ review, reload }: RowProps) {
  const navigation = useNavigation();
  const [written, setWritten] = useState(false);
  useEventEmitter(reviewedRowEvent(review), () => {
    setWritten(true);
    void reload();
  });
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
  content: { paddingBottom: 140 },
  mall: { width: '85%', marginTop: -5 },
  note: { marginHorizontal: 20, ...textSize.small, color: colors.gray8 },
  link: { textDecorationLine: 'underline', color: colors.black },
  stars: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { ...textSize.small, color: colors.gray8 },
  texts: { flexDirection: 'row', columnGap: 12 },
  text: { flex: 1, ...textSize.body, color: colors.black },
});
