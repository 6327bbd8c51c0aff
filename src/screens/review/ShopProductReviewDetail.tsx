import type { MallReviewRecord } from '@/api/shop';
import { dateText } from '@/base/utils';
import AppTheme from '@/components/look/theme';
import { Page } from '@/components/scrolling/Page';
import { useParams } from '@/navigation/navigation';

import { ReviewPictures, ReviewText } from './ReviewPage';

/** A review from a product's page, with its pictures and its whole text. */
export default function ShopProductReviewDetail() {
  const review: Partial<MallReviewRecord> = useParams<'ShopProductReviewDetail'>().review ?? {};
  return (
    <Page style={[AppTheme.flex1, AppTheme.bgWhite]} contentContainerStyle={AppTheme.pB40}>
      <ReviewPictures urls={(review.imageList ?? []).map(({ imagePath }) => imagePath)} height={390} fit="cover" />
      <ReviewText
        score={review.reviewScore ?? 0}
        writer={review.mberNcnm}
        date={dateText(review.registDt, 'yyyy.MM.dd')}
        text={review.reviewCn}
        answer={review.mngrReviewCn}
        answeredAt={dateText(review.mngrRegistDt, 'yyyy.MM.dd')}
      />
    </Page>
  );
}
