import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonType } from '@/components/controls/Button';
import CalendarSwiper from '@/components/forms/CalendarSwiper';
import Popup, { PopupPosition } from '@/components/overlays/Popup';

import { PillButton, sampleStyles } from './PillButton';

const nothing = () => undefined;
const list = ['솔로 가수', '첫째 그룹', '둘째 그룹'].map((name, value) => ({ name, value }));
const plain = { title: '기본 팝업', message: '내용' };
const listProps = { list, selectedItemIndex: 1, onSelected: nothing, onSelectedItem: nothing };

/** Opens each kind of popup. */
export default function PopupSample() {
  const menuButton = useRef<View>(null);
  const examples: [string, () => unknown][] = [
    ['기본 팝업', () => Popup.show({ ...plain, buttons: ['확인'], onSelected: nothing })],
    [
      '기본 팝업 (async)',
      () =>
        Popup.showAsync({
          ...plain,
          buttons: [
            { label: '취소', type: ButtonType.activatedGray, containerStyle: { flex: 1 } },
            { label: '확인', type: ButtonType.activatedBlack, containerStyle: { flex: 2 } },
          ],
        }),
    ],
    ['리스트 팝업', () => Popup.show({ ...plain, listProps })],
    ['리스트 팝업(버튼)', () => Popup.show({ ...plain, listProps, buttons: ['확인'] })],
    [
      '팝업(중간)',
      () =>
        Popup.show({
          title: '제목 제목 제목 제목 제목 제목',
          message: Array(40).fill('내용').join(' '),
          position: PopupPosition.Middle,
          buttons: ['확인'],
        }),
    ],
    [
      '팝업(달력)',
      () =>
        Popup.show({
          position: PopupPosition.Middle,
          style: { borderRadius: 0 },
          component: <CalendarSwiper style={styles.calendar} selectedDate={new Date()} onSelected={nothing} />,
          disableCloseButton: false,
          closeButtonStyle: { top: 26 },
          buttons: ['선택'],
          onSelected: nothing,
        }),
    ],
  ];
  return (
    <View style={sampleStyles.screen}>
      {examples.map(([label, show]) => (
        <PillButton key={label} label={label} style={styles.button} onPress={() => void show()} />
      ))}
      <PillButton
        ref={menuButton}
        label="팝업(메뉴)"
        style={styles.button}
        labelStyle={styles.menu}
        onPress={() => Popup.showMenu({ buttonRef: menuButton, height: 100, list, onSelected: nothing })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { margin: 10 },
  menu: { width: 150, textAlign: 'center' },
  calendar: { paddingVertical: 20, backgroundColor: 'white' },
});
