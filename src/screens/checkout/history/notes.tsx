import { StyleSheet, View } from 'react-native';

import { CustomerCenterPhone } from '@/base/settings';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** Tells where to ask for an exchange or a return. */
export const ExchangeNote = () => (
  <Text style={styles.text}>
    {`* 교환/반품 문의는 고객센터(${CustomerCenterPhone}) 또는 1:1문의를 통해 접수해주시기 바랍니다.`}
  </Text>
);

const refunds = [
  '옐루홈은 수업일(1회차) 기준 2일전까지 환불이 가능하며 환불규정은 아래와 같습니다.',
  '',
  '3일전 : 100% 환불',
  '2일전 : 90% 환불(10% 공제)',
  '1일전 : 환불불가',
  '',
  `수업 진행 후 나머지 회차에 대한 취소가 필요할 시 고객센터(${CustomerCenterPhone})로 연락주시면 환불을 도와드리도록 하겠습니다.`,
].join('\n');

/** Tells how much is refunded when lessons at home are cancelled. */
export const HomeRefundNote = () => (
  <View style={styles.box}>
    <Text style={AppTheme.h3}>옐루홈 유의사항</Text>
    <Text style={styles.text}>{refunds}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 8, padding: 16, borderWidth: 1, borderColor: colors.grayD },
  text: { ...textSize.small, color: colors.gray8 },
});
