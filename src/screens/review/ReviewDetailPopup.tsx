import { getBcncReviewDetail } from '@/api/classes';
import { useParams } from '@/navigation/navigation';

import { ClassReviewPage } from './ClassReviewPage';

/** Another parent's review of a class place or a teacher. */
export default function ReviewDetailPopup() {
  const { reviewNo } = useParams<'ReviewDetailPopup'>();
  return (
    <ClassReviewPage
      queryKey={['ReivewDetail', reviewNo]}
      load={() => getBcncReviewDetail(reviewNo!)}
      enabled={Boolean(reviewNo)}
    />
  );
}
