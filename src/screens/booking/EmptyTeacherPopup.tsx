import { StyleSheet, View } from 'react-native';

import { CustomerCenterPhone } from '@/base/settings';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { dial } from '@/platform/dial';

/** Tells that no teacher gives home classes at the chosen place. */
export default function EmptyTeacherPopup() {
  return (
    <View style={styles.box}>
      <Text style={[AppTheme.h2, styles.centred]}>
        {'예약가능한 선생님이 없어요\n수업장소를 변경해서 다시 선택해주세요'}
      </Text>
      <Text style={styles.message}>
        {`만약 찾으시는 수업이 없으실 경우,\n${CustomerCenterPhone} 로 문의해주시면\n매칭될 수 있도록 도와드리겠습니다.`}
      </Text>
      <Touchable style={styles.button} onPress={() => void dial(CustomerCenterPhone)}>
        <Text style={AppTheme.h3}>고객센터 전화하기</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 16,
    paddingVertical: 36,
    paddingHorizontal: 20,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  centred: { lineHeight: 24, textAlign: 'center' },
  message: { ...textSize.body, textAlign: 'center', color: colors.gray8 },
  button: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 20,
  },
});
