import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { messageOf } from '@/api/message';
import Button, { ButtonType } from '@/components/controls/Button';
import { FormPage } from '@/components/forms/FormPage';
import AppTheme from '@/components/look/theme';
import { showBottomNotice } from '@/components/overlays/questions';
import { whileBusy } from '@/components/overlays/whileBusy';
import { Touchable } from '@/components/pressing/Touchable';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { Text } from '@/components/text/Text';
import type { TextInputHandle } from '@/components/text/TextInput';
import { useNavigation, useRoute } from '@/navigation/navigation';
import { openByName } from '@/navigation/openByName';
import { useAppDispatch } from '@/store/hooks';
import { login } from '@/store/user';

import { askForNotifications } from './askForNotifications';
import CustomTextInput from './CustomTextInput';
import { offeredProviders, pictureOf, providerLooks } from './providers';
import { useSocialSignIn } from './useSocialSignIn';

/** The codes for an unknown id and a wrong password. Both get the same message, so that nobody can find out ids. */
const wrongCredentialCodes = [603, 500];

/** Where a guest signs in, with an id or with an account of Kakao, Naver or Apple. */
export default function Login() {
  const navigation = useNavigation();
  const { params } = useRoute<'LoginPage'>();
  const dispatch = useAppDispatch();
  const [id, setId] = useState('');
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInputHandle>(null);

  /** Goes back to the screen that asked for the sign-in, unless the member has already gone back. */
  const leave = () => {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    if (params?.moveTarget) openByName(params.moveTarget);
  };
  const socialSignIn = useSocialSignIn(leave);

  const signIn = useGuardedPress(async () => {
    if (!id) return showBottomNotice('아이디를 입력해주세요.');
    if (!password) return showBottomNotice('비밀번호를 입력해주세요.');
    const outcome = await whileBusy(dispatch(login({ mberId: id, mberPassword: password, autoLogin: true })));
    if (login.fulfilled.match(outcome)) {
      void askForNotifications();
      return leave();
    }
    const failure = outcome.payload as { code?: number } | undefined;
    return showBottomNotice(
      wrongCredentialCodes.includes(failure?.code ?? 0)
        ? '존재하지 않는 계정이거나,\n비밀번호가 일치 하지 않습니다.'
        : messageOf(failure, '서비스를 처리할 수 없습니다\n관리자에게 문의해주세요.'),
    );
  });

  return (
    <FormPage title="로그인">
      <CustomTextInput
        isDisposable
        inputPlaceholder="아이디(이메일)"
        onChange={setId}
        keyboardType="email-address"
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
        bottomLabelStyle={styles.gap}
      />
      <CustomTextInput
        ref={passwordField}
        isDisposable
        inputPlaceholder="비밀번호"
        onChange={setPassword}
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="go"
        onSubmitEditing={() => signIn()}
        bottomLabelStyle={styles.noGap}
      />
      <Button
        label="로그인"
        type={id && password ? ButtonType.activatedBlack : ButtonType.disable}
        onPress={signIn}
        containerStyle={styles.button}
      />
      <View style={styles.links}>
        <Touchable hitSlop={12} onPress={() => navigation.navigate('Join')}>
          <Text style={[AppTheme.h2n, AppTheme.textUnderline]}>회원가입</Text>
        </Touchable>
        <View style={styles.recovery}>
          <Touchable hitSlop={12} onPress={() => navigation.navigate('FindId')}>
            <Text style={[AppTheme.h3, AppTheme.textGray8]}>아이디 찾기</Text>
          </Touchable>
          <View style={AppTheme.line} />
          <Touchable hitSlop={12} onPress={() => navigation.navigate('FindPw')}>
            <Text style={[AppTheme.h3, AppTheme.textGray8]}>비밀번호 찾기</Text>
          </Touchable>
        </View>
      </View>
      <View style={[styles.providers, offeredProviders.length < 3 ? AppTheme.jSpaceE : AppTheme.jSpaceB]}>
        {offeredProviders.map((provider) => (
          <Touchable
            key={provider}
            aria-label={`${providerLooks[provider].label} 로그인`}
            onPress={socialSignIn[provider]}
            style={[styles.provider, { backgroundColor: providerLooks[provider].colour }]}
          >
            <Image {...pictureOf(providerLooks[provider])} />
          </Touchable>
        ))}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  gap: { height: 10, minHeight: 10, marginTop: 0 },
  noGap: { height: 0, minHeight: 0, marginTop: 0 },
  button: { marginTop: 20 },
  links: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginTop: 24 },
  recovery: { flexDirection: 'row', alignItems: 'center' },
  providers: { flexDirection: 'row', marginTop: 60, paddingHorizontal: 30 },
  provider: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
});
