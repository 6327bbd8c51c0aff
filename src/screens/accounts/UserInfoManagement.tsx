import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { invalidate } from '@/api/queries';
import AppTheme from '@/components/look/theme';
import { Page } from '@/components/scrolling/Page';
import { Hr, Row, SubRow } from '@/components/settings/Row';
import { TextLink } from '@/components/text/TextLink';
import { useNavigation } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/user';

import { useSignOut } from './useSignOut';

/** Writes a phone number as "010-1111-0001"; any other text stays as it is. */
const withDashes = (phone?: string) => phone?.replace(/^(\d{2,3})(\d{3,4})(\d{4})$/, '$1-$2-$3');

/** What the service knows about the member, and the ways to change it. */
export default function UserInfoManagement() {
  const navigation = useNavigation();
  const info = useAppSelector(getUserInfo);
  const snsType = useAppSelector((state) => state.user.auth.snsType);
  const signOut = useSignOut();
  useEffect(() => void invalidate('member'), []); // the profile may have changed on another device

  return (
    <Page style={AppTheme.bgWhite}>
      <Row title="기본정보" />
      <Hr />
      <View style={styles.rows}>
        <SubRow title="ID(이메일)" leftItem={info.mberId} style={styles.plain} />
        <SubRow title="닉네임" leftItem={info.mberNcnm} onPress={() => navigation.navigate('ChangeNickName')} />
        {!snsType && (
          <SubRow title="비밀번호" leftItem="********" onPress={() => navigation.navigate('ChangePassword')} />
        )}
        <SubRow
          title="휴대폰 번호"
          leftItem={withDashes(info.moblphonNo)}
          onPress={() => navigation.navigate('ChangePhoneNumber')}
        />
        <SubRow title="생년월일" leftItem={info.brthdy} onPress={() => navigation.navigate('ChangeBirthDay')} />
      </View>
      <Hr />
      <View style={styles.links}>
        <TextLink label="로그아웃" onPress={signOut} />
        <View style={AppTheme.line} />
        <TextLink label="회원탈퇴" onPress={() => navigation.navigate('Withdrawal')} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingVertical: 5 },
  /** As high as the rows that can be pressed. */
  plain: { minHeight: 65 },
  links: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 24 },
});
