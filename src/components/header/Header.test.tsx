import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { queryClient } from '@/api/queryClient';
import { cartCount } from '@/api/shop';
import { store } from '@/store/store';

import { Header } from './Header';

const Stack = createNativeStackNavigator();
const show = (props: ComponentProps<typeof Header>) =>
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Screen">{() => <Header {...props} />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </Provider>,
  );

test.each([
  [0, null],
  [999, '999'],
  [1000, '999+'],
])('%i things in the cart show as %s', (count, badge) => {
  queryClient.setQueryData(cartCount.queryKey, count);
  show({ onPressCart: () => undefined });
  expect(screen.queryByText(/^\d/)?.props.children ?? null).toBe(badge);
});

test('reports a new height once it has stopped changing', () => {
  jest.useFakeTimers();
  const onLayoutHeader = jest.fn();
  show({ title: '장바구니', onLayoutHeader });
  const lay = (height: number) => {
    fireEvent(screen.getByText('장바구니'), 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 390, height } } });
    act(() => jest.advanceTimersByTime(40));
  };
  lay(60);
  lay(100);
  expect(onLayoutHeader).not.toHaveBeenCalled();
  lay(100);
  lay(100);
  expect(onLayoutHeader.mock.calls).toEqual([[expect.objectContaining({ height: 100 })]]);
  jest.useRealTimers();
});
