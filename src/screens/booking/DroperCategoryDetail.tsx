import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDroperClassList, type CentreClassCardRecord } from '@/api/classes';
import type { ClassSearchFilter } from '@/api/types';
import { useResultEvent } from '@/base/eventBus';
import { isEqual } from '@/base/extensions';
import { YesNo } from '@/base/utils';
import { Chevron } from '@/components/controls/Chevron';
import { PagedList } from '@/components/list/PagedList';
import { usePagedQuery } from '@/components/list/usePagedQuery';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { Text } from '@/components/text/Text';
import { useNavigation, useRoute } from '@/navigation/navigation';
import { openAddress } from '@/platform/openAddress';

import { ClassDetailListItem } from './ClassDetailListItem';
import { isFiltered, noFilter } from './classFilter';

const PAGE_SIZE = 20;

/** The classes of a centre that the company runs itself. */
export default function CategoryDetail() {
  const navigation = useNavigation();
  const { bcncNo, areaCode } = useRoute<'DroperCategoryDetail'>().params;
  const [filter, setFilter] = useState(noFilter);
  const classes = usePagedQuery({
    queryKey: ['DroperClassList', bcncNo, areaCode, filter],
    load: (pageNum) => getDroperClassList({ ...filter, bcncNo, areaCode, pageNum, pageSize: PAGE_SIZE }),
    pageOf: (page) => page,
    keyOf: ({ classNo }) => classNo,
  });

  const filterEvent = useResultEvent((next: ClassSearchFilter) => {
    if (isEqual(next, filter)) void classes.refetch();
    else setFilter(next);
  });
  const filtered = isFiltered(filter);
  const search = useGuardedPress(() =>
    navigation.navigate('SearchDroperClassFilter', { filter, setFilter: filterEvent }),
  );
  const open = useGuardedPress(({ classNo, purchsChnnlAt, purchsChnnlLink }: CentreClassCardRecord) => {
    if (YesNo(purchsChnnlAt) && purchsChnnlLink) void openAddress(purchsChnnlLink);
    else navigation.navigate('DroperReservationDetail', { bcncNo, classNo });
  });

  return (
    <View style={styles.screen}>
      {/* The key makes two buttons of it: the second tap of a double tap on "reset" would otherwise open the filter. */}
      <Touchable key={String(filtered)} style={styles.search} onPress={filtered ? () => setFilter(noFilter) : search}>
        <Text style={AppTheme.h2n}>{filtered ? '검색 결과 초기화' : '빠른 수업 찾기'}</Text>
        <Chevron direction="right" />
      </Touchable>
      <PagedList
        list={classes}
        empty="검색된 수업이 없습니다"
        separator={Line}
        renderItem={(item) => <ClassDetailListItem item={item} onPress={() => open(item)} />}
      />
    </View>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 54,
    margin: 20,
    marginTop: 10,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.black,
  },
  line: { height: 1, marginHorizontal: 20, backgroundColor: colors.grayE },
});
