import { StyleSheet, View } from 'react-native';

import { getClassReviewDetail } from '@/api/classes';
import { ClassInfoCard } from '@/components/classes/ClassInfoCard';
import AppTheme, { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { useParams } from '@/navigation/navigation';

import { ClassReviewPage } from './ClassReviewPage';

/** One of the member's own class reviews, with the class. */
export default function MyReviewDetailPopup() {
  const { reviewNo } = useParams<'MyReviewDetailPopup'>();
  return (
    <ClassReviewPage
      queryKey={['MyReivewDetail', reviewNo]}
      load={() => getClassReviewDetail(reviewNo!)}
      enabled={Boolean(reviewNo)}
    >
      {({ classInfo }) =>
        classInfo && (
          <View style={styles.class}>
            <Text role="heading" style={AppTheme.h1}>
              수업정보
            </Text>
            <ClassInfoCard info={classInfo} isReivew disabled isShowButton={false} containerStyle={styles.card} />
          </View>
        )
      }
    </ClassReviewPage>
  );
}

const styles = StyleSheet.create({
  class: { rowGap: 14, padding: 20, borderTopWidth: 10, borderTopColor: colors.grayF },
  card: { marginHorizontal: 0 },
});
