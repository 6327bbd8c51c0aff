import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  checkPermission,
  openSettings,
  PlatformPermissions,
  requestPermission,
  RESULTS,
} from '@/components/overlays/permissions';
import Popup from '@/components/overlays/Popup';
import { Touchable } from '@/components/pressing/Touchable';
import { useGoBack } from '@/navigation/navigation';
import { getPosition } from '@/platform/position';
import { KakaoMapWebView } from '@/screens/finder/KakaoMapWebView';

const offerSettings = () =>
  Popup.show({
    title: '권한 관련 오류',
    message: '위치 서비스를 사용할 수 없습니다. 기기의 설정에서 위치 서비스를 활성화해주세요.',
    buttons: ['확인', '취소'],
    onSelected: (index) => {
      if (index === 0) void openSettings().catch(() => undefined);
    },
  });

/** The map, with a button that moves it to the device's position. */
export default function KakaoMapSample() {
  const goBack = useGoBack();
  const [position, setPosition] = useState<{ latitude: number; longitude: number }>();
  const locate = async () => {
    const { location } = PlatformPermissions;
    try {
      const result = await checkPermission(location).catch(async (refusal: unknown) => {
        const answer = refusal === RESULTS.DENIED ? await requestPermission(location) : refusal;
        if (answer !== RESULTS.GRANTED) throw answer;
        return answer;
      });
      if (result !== RESULTS.GRANTED) return;
    } catch {
      offerSettings();
      return;
    }
    await getPosition({ timeout: 3000, maximumAge: 100 }).then(setPosition, () => undefined);
  };
  const begin = useEffectEvent(locate);
  useEffect(() => void begin(), []);
  return (
    <View style={styles.screen}>
      <KakaoMapWebView standardAddress={position} />
      <Touchable aria-label="뒤로" style={[styles.round, styles.back]} onPress={goBack}>
        <View style={styles.square}>
          <View style={[styles.arm, { bottom: 9, transform: [{ rotate: '45deg' }] }]} />
          <View style={[styles.arm, { top: 9, transform: [{ rotate: '-45deg' }] }]} />
        </View>
      </Touchable>
      <Touchable aria-label="현재 위치" style={[styles.round, styles.here]} onPress={() => void locate()}>
        <View style={styles.ring}>
          <View style={styles.point} />
        </View>
        <View style={[styles.tick, styles.upright, { top: 6 }]} />
        <View style={[styles.tick, styles.upright, { bottom: 6 }]} />
        <View style={[styles.tick, styles.level, { left: 6 }]} />
        <View style={[styles.tick, styles.level, { right: 6 }]} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  round: { position: 'absolute', alignItems: 'center', justifyContent: 'center', backgroundColor: 'white', zIndex: 60 },
  back: { left: 10, top: 40, width: 40, height: 40, borderRadius: 20 },
  square: { width: 25, height: 25, alignItems: 'center', borderRadius: 5, backgroundColor: 'black' },
  arm: { position: 'absolute', width: 4, height: 15, borderRadius: 2, backgroundColor: 'white' },
  here: { right: 30, bottom: 60, width: 45, height: 45, borderRadius: 22.5 },
  ring: { width: 25, height: 25, alignItems: 'center', justifyContent: 'center', borderWidth: 3, borderRadius: 12.5 },
  point: { width: 4, height: 4, borderRadius: 2, backgroundColor: 'black' },
  tick: { position: 'absolute', borderRadius: 2, backgroundColor: 'black' },
  upright: { width: 4, height: 9 },
  level: { width: 9, height: 4 },
});
