import { useQuery } from '@tanstack/react-query';
import { Image, StyleSheet, View } from 'react-native';

import { getInstrctrCurriculumList, type InstructorDetailRecord } from '@/api/classes';
import Button from '@/components/controls/Button';
import { Images } from '@/components/look/images';
import AppTheme, { colors } from '@/components/look/theme';
import Tag from '@/components/text/Tag';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

/** The places where a teacher teaches, with a button that opens the curriculum. */
export function InstructorDetailClassCurriculumCard({ instrctrInfo }: { instrctrInfo: InstructorDetailRecord }) {
  const navigation = useNavigation();
  const { instrctrNo, yeluClassPlaceList = [] } = instrctrInfo;
  const { data: weeks } = useQuery({
    queryKey: ['CurriculumList', instrctrNo],
    queryFn: () => getInstrctrCurriculumList(instrctrInfo),
    enabled: Boolean(instrctrNo),
  });
  if (!yeluClassPlaceList.length) return null;
  return (
    <View style={styles.block}>
      <Text role="heading" style={AppTheme.h2}>
        옐루옐루 수업장소/커리큘럼
      </Text>
      {yeluClassPlaceList.map(({ expsrBplcTyNm, bcncNm, adres1 }, index) => (
        <View key={index} style={styles.place}>
          <View style={styles.head}>
            <Tag label={expsrBplcTyNm} />
            <Text style={[AppTheme.h2n, styles.name]}>{bcncNm}</Text>
          </View>
          <Text style={[AppTheme.h3, AppTheme.textGray8, AppTheme.lh20]}>{adres1}</Text>
        </View>
      ))}
      {Boolean(weeks?.length) && (
        <Button
          label="커리큘럼 확인"
          nextComponent={<Image source={Images.icon_arrow_back_white} style={styles.arrow} />}
          onPress={() => navigation.navigate('ClassCurriculumListPopup', instrctrInfo)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: 20, paddingTop: 10, rowGap: 12, backgroundColor: colors.white },
  place: {
    padding: 16,
    rowGap: 8,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.1)',
  },
  head: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  name: { flex: 1, minWidth: 0, lineHeight: 22 },
  arrow: { ...Images.size.icon_arrow_back_white, marginLeft: 8 },
});
