import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getCommunityPlaceList, type CommunityPlaceRecord } from '@/api/community';
import { FirstAreaNameShorten } from '@/base/utils';
import { ChooserList } from '@/components/list/ChooserList';
import { usePagedQuery } from '@/components/list/usePagedQuery';
import AppTheme, { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { useNavigation, useRoute } from '@/navigation/navigation';

const PAGE_SIZE = 5;

/** The second step: chooses a place in that area. */
export default function CommunityWriteFindClass() {
  const navigation = useNavigation();
  const { area } = useRoute<'CommunityWriteFindClass'>().params;
  const [chosen, setChosen] = useState<CommunityPlaceRecord>();
  const list = usePagedQuery({
    queryKey: ['PlaceList', ...[area.areaCode].filter(Boolean)],
    load: (pageNum) => getCommunityPlaceList({ pageNum, pageSize: PAGE_SIZE, searchAreaCode: area.areaCode }),
    pageOf: (body) => body.placeList,
    keyOf: ({ bcncNo, bcncNm = '' }) => bcncNo ?? bcncNm,
  });
  return (
    <ChooserList
      list={list}
      chosen={chosen}
      onChoose={setChosen}
      label="다음"
      header={
        <View style={styles.head}>
          <Text style={[AppTheme.h2n, styles.title]}>
            <Text style={AppTheme.bold}>{FirstAreaNameShorten(area.fullArea)}</Text>에 대한 검색결과
          </Text>
          {list.latest && <Text style={styles.count}>{list.latest.placeList.total ?? 0}</Text>}
        </View>
      }
      renderEntry={({ bcncNm, fullAdres }) => (
        <View style={styles.texts}>
          <Text style={AppTheme.h2n}>{bcncNm}</Text>
          <Text style={[AppTheme.font12, AppTheme.textGray8]}>{fullAdres}</Text>
        </View>
      )}
      onNext={({ bcncNo = '', bcncNm = '', fullAdres = '' }) =>
        navigation.navigate('CommunityWriteFindTeacher', {
          area,
          classInfo: { code: bcncNo, fullName: bcncNm, name: bcncNm, address: fullAdres },
        })
      }
    />
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8, paddingVertical: 24 },
  title: { flexShrink: 1, lineHeight: 24 },
  count: {
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: colors.black26,
  },
  texts: { flex: 1, rowGap: 4 },
});
