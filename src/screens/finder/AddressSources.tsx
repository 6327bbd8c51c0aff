import { Image, StyleSheet, View } from 'react-native';

import Button, { ButtonType } from '@/components/controls/Button';
import { Images } from '@/components/look/images';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type AddressSourcesProps = { title: string; onPosition: () => void; onSearch: () => void };

/** The buttons of the two ways to enter an address: the phone's position and the postcode search. */
export const AddressSources = ({ title, onPosition, onSearch }: AddressSourcesProps) => (
  <View>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.sentence}>옐루옐루 서비스를 이용하실 주소를 입력해주세요</Text>
      <Touchable onPress={onPosition} style={styles.position}>
        <Image source={Images.ic_location} style={Images.size.ic_location} />
        <Text style={AppTheme.h2n}>현재 위치로 주소 등록</Text>
      </Touchable>
      <Button type={ButtonType.activatedBlue} label="주소검색" onPress={onSearch} style={styles.search} />
    </View>
    <View style={AppTheme.hr10} />
  </View>
);

const styles = StyleSheet.create({
  head: { padding: 20 },
  title: { ...textSize.title, color: colors.black26 },
  sentence: { marginTop: 8, ...textSize.body, color: colors.gray8 },
  position: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginTop: 16, marginBottom: 8 },
  search: { height: 54 },
});
