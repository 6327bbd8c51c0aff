import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import Toast from '@/components/overlays/Toast';
import { Text } from '@/components/text/Text';

import { PillButton, sampleStyles } from './PillButton';

function numbered() {
  let shown = 0;
  return () => `test${shown++}`;
}

export default function ToastSample() {
  const [next] = useState(numbered);
  const examples: [string, () => unknown][] = [
    ['TOAST SHOW', () => Toast.show({ message: next() })],
    [
      'TOAST SHOW(subMessage)',
      () =>
        Toast.show({
          message: `마케팅 정보 수신거부 처리되었습니다.\n일자 : ${new Date().format('yyyy.MM.dd')}`,
          subMessage: '* MY 옐루 > APP 환경설정에서 변경 가능합니다. ',
        }),
    ],
    ['TOAST SHOW(timeout 2000)', () => Toast.show({ message: next(), hideMilliSecond: 2000 })],
    ['TOAST SHOW(component)', () => Toast.show({ component: <Text style={styles.custom}>custom component</Text> })],
  ];
  return (
    <View style={[sampleStyles.screen, styles.column]}>
      {examples.map(([label, show]) => (
        <PillButton key={label} label={label} onPress={() => void show()} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 20 }, custom: { padding: 10, color: 'blue' } });
