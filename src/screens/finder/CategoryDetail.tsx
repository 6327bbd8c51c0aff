import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { getClassDetail } from '@/api/classes';
import EmptyContent from '@/components/loading/EmptyContent';
import { QueryView } from '@/components/loading/QueryView';
import { ErrorContent } from '@/components/loading/ErrorContent';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Page } from '@/components/scrolling/Page';
import { Text } from '@/components/text/Text';
import { useNavigation, useParams } from '@/navigation/navigation';

import { ClassDetailListItem } from './ClassDetailListItem';

/** The classes of one kind at a place: the route `AccountCategoryDetail`. */
export default function CategoryDetail() {
  const navigation = useNavigation();
  const { categoryInfo } = useParams<'AccountCategoryDetail'>();
  const classes = useQuery({
    queryKey: ['ClassList', 'Account', categoryInfo],
    queryFn: async () => (await getClassDetail(categoryInfo!))?.instrctrList ?? [],
    enabled: Boolean(categoryInfo),
  });
  if (!categoryInfo) return <ErrorContent message="수업 정보를 불러올 수 없습니다." />;
  return (
    <Page showsVerticalScrollIndicator={false} style={styles.page} contentContainerStyle={styles.content}>
      <View>
        <Text style={[styles.title, AppTheme.textGray8]}>{categoryInfo.classTyNm2}</Text>
        <Text role="heading" style={styles.title}>
          {categoryInfo.classCategoryNm}
        </Text>
        <Text style={styles.note}>* 옐루챔프(문화센터) 수업은 문화센터에서 신청이 가능합니다.</Text>
      </View>
      <QueryView isPart query={classes} failure="수업 정보를 불러올 수 없습니다.">
        {(list) =>
          list.length === 0 ? (
            <EmptyContent message="등록된 수업이 없습니다." style={styles.empty} />
          ) : (
            list.map((classInfo, index) => (
              <ClassDetailListItem
                key={`${classInfo.instrctrNo}/${index}`}
                classInfo={classInfo}
                categoryInfo={categoryInfo}
                onPress={(curriculum) => navigation.navigate('ClassCurriculumListPopup', curriculum)}
              />
            ))
          )
        }
      </QueryView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: 20, paddingTop: 10, paddingBottom: 20, rowGap: 16 },
  title: { ...textSize.title, color: colors.black },
  note: { marginTop: 8, ...textSize.small, color: colors.gray8 },
  empty: { paddingTop: 40 },
});
