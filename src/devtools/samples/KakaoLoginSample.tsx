import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScrollView } from '@/components/scrolling/ScrollView';
import { Text } from '@/components/text/Text';
import { kakaoKit } from '@/platform/kakaoKit';

import { textOf } from '../secrets';

import { PillButton } from './PillButton';

/** Each call of the kit with what it answers; tokens stay hidden. */
export default function KakaoLoginSample() {
  const [result, setResult] = useState('');
  const ask = (operation: () => Promise<unknown>) => () =>
    operation()
      .then((answer) => {
        if (answer !== undefined && answer !== null) setResult(textOf(answer, '\t'));
      })
      .catch((failure: unknown) => console.warn('error', failure));
  /** These two fail without a word. */
  const end = (operation: () => Promise<unknown>) => () =>
    operation().then(
      (answer) => setResult(String(answer ?? '')),
      () => undefined,
    );
  const columns: [string, () => Promise<void>][][] = [
    [
      ['로그인', ask(kakaoKit.login)],
      ['웹로그인', ask(kakaoKit.loginWithKakaoAccount)],
      ['토큰조회', ask(kakaoKit.getAccessToken)],
    ],
    [
      ['프로필조회', ask(kakaoKit.getProfile)],
      ['연결끊기', end(kakaoKit.unlink)],
      ['로그아웃', end(kakaoKit.logout)],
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
