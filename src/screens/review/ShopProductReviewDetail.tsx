import type { MallReviewRecord } from '@/api/shop';
import { ScrollView } from '@/components/ScrollView';
import AppTheme from '@/components/theme';
import { useRoute } from '@/navigation/navigation';

import { ReviewPictures, ReviewText } from './ReviewPage';
import { shownDate } from './shownDate';

/** A review on the page of a product, in full. */
export default function ShopProductReviewDetail() {
  const review: Partial<MallReviewRecord> = useRoute<'ShopProductReviewDetail'>().params?.review ?? {};
  return (
    <ScrollView style={[AppTheme.flex1, AppTheme.bgWhite]} contentContainerStyle={AppTheme.pB40}>
      <ReviewPictures addresses={(review.imageList ?? []).map(({ imagePath }) => imagePath)} height={390} fit="cover" />
      <ReviewText
        score={review.reviewScore ?? 0}
        writer={review.mberNcnm}
        date={shownDate(review.registDt)}
        text={review.reviewCn}
        answer={review.mngrReviewCn}
        answeredAt={shownDate(review.mngrRegistDt)}
      />
    </ScrollView>
  );
}
