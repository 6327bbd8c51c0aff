import { Image, StyleSheet, View } from 'react-native';

import { CustomerCenterPhone } from '@/base/settings';
import { InstructorCard } from '@/components/classes/InstructorCard';
import Button, { ButtonType } from '@/components/controls/Button';
import { PagedList } from '@/components/list/PagedList';
import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import type { LocationFilter } from '@/navigation/routes';
import { dial } from '@/platform/dial';

import { ListTopBar } from './ListTopBar';
import type { Instructors } from './useLocationLists';

type InstructorListProps = { instructors: Instructors; filter: LocationFilter; onReset: () => void };

/** The teachers around an address or found by a search. */
export const InstructorList = ({ instructors, filter, onReset }: InstructorListProps) => (
  <View style={styles.page}>
    <ListTopBar filter={filter} onPressReset={onReset} />
    <PagedList
      list={instructors}
      empty="검색 결과가 없습니다."
      footer={instructors.hasMore ? null : <Help />}
      renderItem={(teacher) => <InstructorCard info={teacher} />}
    />
  </View>
);

/** For parents who look for a teacher who comes to their home. */
const Help = () => (
  <View style={styles.help}>
    <Text style={styles.note}>{'옐루홈 예약가능한 선생님이 없는 경우,\n고객센터로 문의해주세요.'}</Text>
    <Button
      type={ButtonType.activatedBlue}
      label="고객센터 전화하기"
      prevComponent={<Image source={Images.ic_call_cs} style={styles.phone} />}
      onPress={() => void dial(CustomerCenterPhone)}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  help: { padding: 20, rowGap: 14 },
  note: { ...textSize.small, textAlign: 'center', color: colors.gray8 },
  phone: { ...Images.size.ic_call_cs, marginRight: 8 },
});
