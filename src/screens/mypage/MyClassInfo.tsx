import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getMyClassList, MyClassQueryKey } from '@/api/myClasses';
import type { ClassSearchFilter } from '@/api/types';
import { PagedList } from '@/components/list/PagedList';
import { usePagedQuery } from '@/components/list/usePagedQuery';
import { colors } from '@/components/theme';
import { useAppSelector } from '@/store/hooks';

import { ClassInfoCard } from './ClassInfoCard';

const PAGE_SIZE = 20;

/** Every class of the member's children. */
export default function MyClassInfo() {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const [filter] = useState<ClassSearchFilter>({ srchDay: '' });
  const classes = usePagedQuery({
    queryKey: [MyClassQueryKey, filter],
    load: (pageNum) => getMyClassList({ ...filter, pageNum, pageSize: PAGE_SIZE }),
    pageOf: (page) => page,
    keyOf: ({ resveId, chldrnNo, schdulNo }) => `${resveId}/${chldrnNo}/${schdulNo}`,
    enabled: isLogin,
  });
  return (
    <View style={styles.screen}>
      <PagedList
        list={classes}
        topSpace={20}
        contentStyle={styles.content}
        separator={Gap}
        empty="수강하신 수업 정보가 없습니다."
        renderItem={(info) => <ClassInfoCard info={info} />}
      />
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 40 },
  gap: { height: 20 },
});
