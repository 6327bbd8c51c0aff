import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { getMyReviewProcuct } from '@/api/shop';
import { dateText } from '@/base/utils';
import { QueryView } from '@/components/loading/QueryView';
import { ErrorContent } from '@/components/loading/ErrorContent';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Page } from '@/components/scrolling/Page';
import { Text } from '@/components/text/Text';
import { useParams } from '@/navigation/navigation';

import { OrderedProduct } from './OrderedProduct';
import { Chips, ReviewCard } from './ReviewCard';
import { NO_REVIEW, ReviewPictures, ReviewText } from './ReviewPage';

/** One of the member's own product reviews, with the product. */
export default function MyReviewProductDetail() {
  const { reviewNo } = useParams<'MyReviewProductDetail'>();
  const query = useQuery({
    queryKey: ['MyReviewProcuct', reviewNo],
    queryFn: () => getMyReviewProcuct(reviewNo!),
    enabled: Boolean(reviewNo),
  });
  if (!reviewNo) return <ErrorContent message={NO_REVIEW} />;
  return (
    <View style={[AppTheme.flex1, AppTheme.bgWhite]}>
      <QueryView query={query}>
        {(review) => (
          <Page style={AppTheme.flex1}>
            <ReviewPictures
              urls={(review.reviewImageList ?? []).map(({ imagePath }) => imagePath)}
              height={390}
              fit="cover"
            />
            <ReviewText
              score={review.reviewScore ?? 0}
              writer={review.mberNcnm}
              date={review.registDt && dateText(review.registDt, 'yyyy.MM.dd')}
              text={review.reviewCn}
              answer={review.mngrReviewCn}
              answeredAt={dateText(review.mngrRegistDt, 'yyyy.MM.dd')}
            />
            <View style={styles.product}>
              <Text role="heading" style={[AppTheme.h1, styles.title]}>
                제품정보
              </Text>
              <ReviewCard>
                <Text style={styles.badge}>제품리뷰</Text>
                <OrderedProduct
                  picture={review.imageList?.[0]?.imagePath}
                  chips={<Chips names={['옐루몰']} />}
                  name={review.prductNm}
                  quantity={review.orderQy ?? 1}
                  option={review.optnNm}
                />
              </ReviewCard>
            </View>
          </Page>
        )}
      </QueryView>
    </View>
  );
}

const styles = StyleSheet.create({
  product: { paddingVertical: 24, borderTopWidth: 10, borderTopColor: colors.grayF },
  title: { marginHorizontal: 20, marginBottom: 14 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 8,
    ...textSize.small,
    fontSize: 10,
    color: colors.white,
    backgroundColor: colors.main,
  },
});
