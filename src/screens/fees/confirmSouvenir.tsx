import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import Popup, { PopupPosition } from '@/components/overlays/Popup';
import { ScrollView } from '@/components/scrolling/ScrollView';
import { Text } from '@/components/text/Text';
import { useWindow } from '@/platform/useWindow';

import { LabelledRow } from './FeeOrderInfo';
import type { SouvenirKind } from './souvenirKinds';

/** Shows the application before it is sent. Resolves to true only if the button was pressed. */
export async function confirmSouvenir(kind: SouvenirKind, childName: string | undefined) {
  const pressed = await Popup.showAsync({
    position: PopupPosition.Middle,
    title: '기념품 신청',
    component: <Summary kind={kind} childName={childName} />,
    buttons: ['확인'],
  }).catch(() => null);
  return pressed === 0;
}

function Summary({ kind, childName }: { kind: SouvenirKind; childName: string | undefined }) {
  const { height } = useWindow();
  return (
    <ScrollView style={{ height: Math.min(520, height - 180) }} contentContainerStyle={styles.content}>
      <Text style={styles.text}>
        {kind.isNamed && '선택하신 기념품에 자녀의 이름이 기입됩니다.\n'}
        신청내역을 다시 한 번 확인해주세요.
      </Text>
      <View style={styles.box}>
        <LabelledRow label="기념품" value={kind.confirmLabel} />
        <LabelledRow label="자녀명" value={childName} />
      </View>
      <Image source={Images[kind.image]} style={Images.size[kind.image]} />
      <Text style={[styles.text, styles.question]}>위 내용이 맞습니까?</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  text: { ...textSize.body, textAlign: 'center', color: colors.black },
  box: { alignSelf: 'stretch', gap: 8, padding: 16, borderWidth: 1, borderColor: colors.grayD },
  question: { ...textSize.large, fontWeight: 'bold' },
});
