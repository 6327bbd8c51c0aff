import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import type { FileRecord } from '@/api/types';
import { Touchable } from '@/components/pressing/Touchable';
import { navigationContainerRef } from '@/navigation/navigation';

import { InstructorCard } from './InstructorCard';

const file = (fileUrl: string) => ({ fileUrl }) as FileRecord;
const teacher = {
  instrctrNo: 201,
  instrctrNcnm: '콩콩쌤',
  instrctrNm: '이하나',
  instrctrImage: [file('a.png')],
  instrctrVido: [file('a.mp4')],
  pickCnt: 1000,
  instrctrWrd: '안녕하세요',
  yeluHomeBsnsTy: [
    { bsnsTy: 'BS01', bsnsTyNm: '체육' },
    { bsnsTy: 'BS05', bsnsTyNm: '옐루홈' },
  ],
};

const Stack = createNativeStackNavigator();
const Empty = () => null;

function show(props: ComponentProps<typeof InstructorCard>) {
  const Card = () => <InstructorCard info={teacher} {...props} />;
  render(
    <NavigationContainer ref={navigationContainerRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Card" component={Card} />
        <Stack.Screen name="InstructorDetail" component={Empty} />
        <Stack.Screen name="MediaViewer" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
const parts = {
  body: () => screen.getByText('콩콩쌤'),
  /** The photo has no label where a press opens nothing. */
  photo: () => screen.queryByLabelText('선생님 사진 보기') ?? parts.body(),
  video: () => screen.getByLabelText('재생'),
};

describe('a tap on the name, the photo and the video', () => {
  test.each([
    ['listItem', {}, ['InstructorDetail', 'MediaViewer', 'MediaViewer']],
    ['info', {}, ['InstructorDetail', 'MediaViewer', 'MediaViewer']],
    ['detail', { isDetail: true }, ['Card', 'MediaViewer', 'MediaViewer']],
    ['detail', { disabled: true }, ['Card', 'Card', 'Card']],
    ['reservation', {}, ['Card', 'Card', 'Card']],
  ] as const)('of a "%s" card with %j opens %j', (type, props, expected) => {
    const opened = Object.values(parts).map((part) => {
      show({ type, ...props });
      fireEvent.press(part());
      const name = navigationContainerRef.getCurrentRoute()?.name;
      screen.unmount();
      return name;
    });
    expect(opened).toEqual(expected);
  });

  test('calls what the owner passed and opens no screen', () => {
    const [onPress, onPressTeacherInfo, onPressTeacherImg] = [jest.fn(), jest.fn(), jest.fn()];
    show({ type: 'detail', onPress, onPressTeacherInfo, onPressTeacherImg });
    fireEvent.press(parts.body());
    fireEvent.press(parts.photo());
    expect([onPress, onPressTeacherInfo, onPressTeacherImg].map((given) => given.mock.calls.length)).toEqual([1, 0, 1]);
    expect(navigationContainerRef.getCurrentRoute()?.name).toBe('Card');
  });
});

test('hearts above 999 are shortened only on the page of a teacher, and the home business has no tag', () => {
  show({ type: 'detail', showPick: true });
  expect(screen.getByText('999+')).toBeTruthy();
  screen.unmount();
  show({ type: 'reservation' });
  expect(screen.getByText('1000')).toBeTruthy();
  expect(screen.getByText('체육')).toBeTruthy();
  expect(screen.queryByText('옐루홈')).toBeNull();
});

test('if the first photo has no address, the placeholder is shown', () => {
  show({ info: { ...teacher, instrctrImage: [file(''), file('b.png')] } });
  expect(screen.queryByLabelText('선생님 사진 보기')).toBeNull();
});

test('the second tap of a double tap opens no teacher who has just appeared under the finger', () => {
  const here = { nativeEvent: { pageX: 100, pageY: 300, timestamp: 1000 } };
  render(<Touchable aria-label="찾기" onPress={() => undefined} />);
  fireEvent.press(screen.getByLabelText('찾기'), here);
  const onPress = jest.fn();
  show({ onPress });
  const tapGreeting = (timestamp: number) =>
    fireEvent.press(screen.getByText('안녕하세요'), { nativeEvent: { ...here.nativeEvent, timestamp } });
  tapGreeting(1150);
  expect(onPress).not.toHaveBeenCalled();
  tapGreeting(2000);
  expect(onPress).toHaveBeenCalledTimes(1);
});
