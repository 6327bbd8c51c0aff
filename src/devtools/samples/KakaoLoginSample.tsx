import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScrollView } from '@/components/scrolling/ScrollView';
import { Text } from '@/components/text/Text';
import { kakaoKit } from '@/platform/kakaoKit';

import { toSafeText } from '../secrets';

import { PillButton } from './PillButton';

/** Calls each function of the Kakao kit and shows the result, without tokens. */
export default function KakaoLoginSample() {
  const [result, setResult] = useState('');
  const showResult = (operation: () => Promise<unknown>) => () =>
    operation()
      .then((answer) => {
        if (answer !== undefined && answer !== null) setResult(toSafeText(answer, '\t'));
      })
      .catch((failure: unknown) => console.warn('error', failure));
  /** For the two calls that end the connection: their failures aren't logged. */
  const showResultOrNothing = (operation: () => Promise<unknown>) => () =>
    operation().then(
      (answer) => setResult(String(answer ?? '')),
      () => undefined,
    );
  const columns: [string, () => Promise<void>][][] = [
    [
      ['로그인', showResult(kakaoKit.login)],
      ['웹로그인', showResult(kakaoKit.loginWithKakaoAccount)],
      ['토큰조회', showResult(kakaoKit.getAccessToken)],
    ],
    [
      ['프로필조회', showResult(kakaoKit.getProfile)],
      ['연결끊기', showResultOrNothing(kakaoKit.unlink)],
      ['로그아웃', showResultOrNothing(kakaoKit.logout)],
    ],
  ];
  return (
    <View style={styles.screen}>
      <View style={styles.result}>
        <ScrollView contentContainerStyle={styles.scrolled}>
          <Text style={styles.text}>{result}</Text>
        </ScrollView>
      </View>
      <View style={styles.buttons}>
        {columns.map((column, index) => (
          <View key={index} style={styles.column}>
            {column.map(([label, press]) => (
              <PillButton key={label} label={label} style={styles.button} onPress={press} />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 20, backgroundColor: '#fff' },
  result: { flex: 1, padding: 24, borderWidth: 0.8 },
  scrolled: { paddingBottom: 400 },
  text: { fontSize: 16, lineHeight: 27 },
  buttons: { flex: 1, flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  button: { width: 100, height: 30, padding: 0 },
});
