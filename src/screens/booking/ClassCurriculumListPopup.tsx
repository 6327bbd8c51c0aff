import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';

import { getInstrctrCurriculumList } from '@/api/classes';
import EmptyContent from '@/components/loading/EmptyContent';
import { QueryView } from '@/components/loading/QueryView';
import { colors } from '@/components/look/theme';
import { Page } from '@/components/scrolling/Page';
import { useParams } from '@/navigation/navigation';

import { CurriculumListItem } from './CurriculumListItem';

const EMPTY = '등록된 커리큘럼이 없습니다.';

/** What a teacher's class does, week by week. */
export default function ClassCurriculumListPopup() {
  const { instrctrNo, classSemstr, classYear } = useParams<'ClassCurriculumListPopup'>();
  const weeks = useQuery({
    queryKey: ['CurriculumList', instrctrNo, classSemstr, classYear],
    queryFn: async () => (instrctrNo ? getInstrctrCurriculumList({ instrctrNo, classSemstr, classYear }) : []),
  });
  return (
    <QueryView query={weeks} failure="커리큘럼을 불러오지 못했습니다.">
      {(list) => (
        <Page style={styles.page} contentContainerStyle={styles.content}>
          {list.length === 0 && <EmptyContent message={EMPTY} style={styles.empty} />}
          {list.map((item, index) => (
            <CurriculumListItem key={`${item.tchaidId}-${index}`} item={item} />
          ))}
        </Page>
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 20 },
  empty: { marginTop: 80 },
});
