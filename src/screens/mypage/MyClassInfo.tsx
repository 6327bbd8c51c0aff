import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { getMyClassList, MyClassQueryKey } from '@/api/myClasses';
import type { ClassSearchFilter } from '@/api/types';
import { useResultEvent } from '@/base/eventBus';
import { ClassInfoCard } from '@/components/classes/ClassInfoCard';
import { enrolmentKey } from '@/components/classes/classRules';
import { ControlName } from '@/components/controls/controlNames';
import { PagedList } from '@/components/list/PagedList';
import { usePagedQuery } from '@/components/list/usePagedQuery';
import { Images } from '@/components/look/images';
import { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { useNavigation } from '@/navigation/navigation';

const PAGE_SIZE = 20;

/** Every class of the member's children. */
export default function MyClassInfo() {
  const navigation = useNavigation();
  const [filter, setFilter] = useState<ClassSearchFilter>({ srchDay: '' });
  const onFiltered = useResultEvent(setFilter);
  const classes = usePagedQuery({
    queryKey: [MyClassQueryKey, filter],
    load: (pageNum) => getMyClassList({ ...filter, pageNum, pageSize: PAGE_SIZE }),
    pageOf: (page) => page,
    keyOf: enrolmentKey,
  });
  return (
    <View style={styles.screen}>
      <View style={styles.bar}>
        <Touchable
          aria-label={ControlName.filter}
          hitSlop={10}
          onPress={() =>
            navigation.navigate('SearchDroperClassFilter', { filter, setFilter: onFiltered, isMine: true })
          }
        >
          <Image source={Images.ic_filter} style={Images.size.ic_filter} />
        </Touchable>
      </View>
      <PagedList
        list={classes}
        topSpace={20}
        topButton={{ light: true, always: true }}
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
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.grayE,
  },
  content: { paddingBottom: 40 },
  gap: { height: 20 },
});
