import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { screenMessageOf } from '@/api/message';
import { memberWithdrawal } from '@/api/mypage';
import Button from '@/components/controls/Button';
import Check from '@/components/controls/Check';
import { Images } from '@/components/look/images';
import AppTheme, { colors } from '@/components/look/theme';
import { showNotice, showBottomNotice } from '@/components/overlays/questions';
import { whileBusy } from '@/components/overlays/whileBusy';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { ScrollView } from '@/components/scrolling/ScrollView';
import { Text } from '@/components/text/Text';
import { useAppDispatch } from '@/store/hooks';
import { logout } from '@/store/user';

/** Ends the membership, once the parent has confirmed what that means. */
export function WithdrawalFinal() {
  const dispatch = useAppDispatch();
  const [isConfirmed, setIsConfirmed] = useState(false);

  const withdraw = useGuardedPress(async () => {
    try {
      await whileBusy(memberWithdrawal());
    } catch (failure) {
      return showBottomNotice(screenMessageOf(failure, '회원탈퇴에 실패하였습니다. 관리자에게 문의바랍니다.'));
    }
    await dispatch(logout()); // before the notice: the service refuses her token from here on, which would ask her to sign in
    await showNotice('탈퇴처리 되었습니다. \n\n감사합니다');
  });

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.badge}>
          <Image source={Images.img_withdrawal} style={Images.size.img_withdrawal} />
        </View>
        <Text style={[AppTheme.h2n, styles.text]}>
          {
            '회원 탈퇴를 하시면 더 이상 옐루옐루 회원만의\n특별한 혜택을 APP에서 받으실 수 없습니다.\n회원 탈퇴를 하시겠습니까?'
          }
        </Text>
        <Check label="내용을 확인했습니다." checked={isConfirmed} onChecked={setIsConfirmed} style={styles.check} />
      </ScrollView>
      <Button label="탈퇴하기" disabled={!isConfirmed} onPress={withdraw} isBottom />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  badge: {
    width: 160,
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 80,
    backgroundColor: colors.grayF,
  },
  text: { marginTop: 30, lineHeight: 26, textAlign: 'center' },
  check: { marginTop: 30, paddingVertical: 10 },
});
