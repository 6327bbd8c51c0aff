import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** Tells how the child gets the souvenir. */
export const HandoverNote = () => (
  <Text style={{ ...textSize.body, color: colors.main }}>
    {'★기념품 수령 방법 ★\n11주~12주 차 수업 직후 선생님이 직접 전달드립니다.'}
  </Text>
);

export const TEACHER_CHANGE_NOTE = '기념품 신청 후 수강 센터/선생님이 변경되는 경우, 수강 중인 선생님께 문의해주세요.';
