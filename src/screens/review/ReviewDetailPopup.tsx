import { getBcncReviewDetail } from '@/api/classes';
import { useRoute } from '@/navigation/navigation';

import { ClassReviewPage } from './ClassReviewPage';

/** What another parent says of a class place or a teacher. */
export default function ReviewDetailPopup() {
  const { reviewNo } = useRoute<'ReviewDetailPopup'>().params ?? {};
  return (
    <ClassReviewPage
      queryKey={['ReivewDetail', reviewNo]}
      load={() => getBcncReviewDetail(reviewNo)}
      enabled={Boolean(reviewNo)}
    />
  );
}
