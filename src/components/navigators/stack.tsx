import type { NavigationAction, NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Column } from '@/components/look/Column';
import { colors } from '@/components/look/theme';
import { askQuestion } from '@/components/overlays/questions';
import { currentScreen } from '@/navigation/navigation';
import { returnToOpen } from '@/navigation/returnToOpen';
import type { RouteName } from '@/navigation/routes';
import { forgetInput, hasUnsavedInput } from '@/navigation/unsavedInput';
import { enterPage } from '@/platform/enterPage';

import { ScreenErrorBoundary } from './ScreenErrorBoundary';

type ScreenLayoutProps = {
  children: ReactElement;
  navigation: { goBack: () => void; getState: () => { routes: { key: string }[] } };
  route: { key: string; name: string };
  options: { animation?: string; title?: string };
};

const openingTasks = new Map<string, () => void>();
/** Sets what a screen starts before it first renders, such as its requests. Only for browsers: see `OpeningPage`. */
export const prefetchOnOpen = (name: RouteName, task: () => void) => void openingTasks.set(name, task);

type OpeningPageProps = { name: string; isFirst: boolean; animation?: string; title?: string; children: ReactNode };

/** Browsers show nothing new until a screen has rendered. An empty page comes first, to react to the press at once. */
function OpeningPage({ name, isFirst, animation, title, children }: OpeningPageProps) {
  const [isOpening] = useState(!isFirst); // kept in state: a change would mount the screen again
  const page = useRef<View>(null);
  const enter = useEffectEvent(() => {
    if (!isOpening) return undefined;
    openingTasks.get(name)?.();
    return enterPage?.(page.current!, animation);
  });
  const [isDrawn, setIsDrawn] = useState(false);
  useLayoutEffect(() => {
    const leave = enter();
    // Renders the screen once the empty page is painted. Not as a transition: React restarts interrupted ones.
    const frame = requestAnimationFrame(() => setTimeout(() => setIsDrawn(true)));
    return () => {
      cancelAnimationFrame(frame);
      leave?.();
    };
  }, []);
  if (!isOpening) return children;
  return (
    <View ref={page} role="group" aria-label={title} tabIndex={-1} style={styles.page}>
      {isDrawn && children}
    </View>
  );
}

function screenLayout({ children, navigation, route, options }: ScreenLayoutProps) {
  const page = <ScreenErrorBoundary onLeave={navigation.goBack}>{children}</ScreenErrorBoundary>;
  return (
    <Column route={route.name} style={styles.place}>
      {enterPage ? (
        <OpeningPage
          name={route.name}
          isFirst={navigation.getState().routes[0]?.key === route.key}
          animation={options.animation}
          title={options.title}
        >
          {page}
        </OpeningPage>
      ) : (
        page
      )}
    </Column>
  );
}

type Leaving = { preventDefault: () => void; data: { action: NavigationAction } };
type Screen = { navigation: NavigationProp<ParamListBase>; route: { key: string; name: string } };

/** The screen on which the parent is being asked: a second press doesn't ask again. */
let askingOn: string | undefined;

/**
 * Asks the parent before another screen closes one that holds her unsaved input. Nobody is asked when she goes back
 * herself, or when a screen closes itself after sending its input.
 */
const screenListeners = ({ navigation, route }: Screen) => ({
  beforeRemove: ({ preventDefault, data: { action } }: Leaving) => {
    const isFromOutside = action.type === 'NAVIGATE' || (action.type.startsWith('POP') && action.source !== route.key);
    if (!isFromOutside || !hasUnsavedInput(route)) return;
    preventDefault();
    if (askingOn && askingOn === currentScreen()) return;
    askingOn = currentScreen();
    void askQuestion('이동하면 작성 중인 내용이 사라집니다.', { yes: '이동' }).then((agrees) => {
      askingOn = undefined;
      if (!agrees) return;
      forgetInput();
      navigation.dispatch(action);
    });
  },
});

/** The options that all stack navigators share. */
export const stack = {
  UNSTABLE_router: returnToOpen,
  screenOptions: {
    animation: 'default',
    // Newer iPhones go back at a swipe anywhere: moving a film's seek bar or a zoomed picture would close the screen.
    fullScreenGestureEnabled: false,
  },
  screenLayout,
  screenListeners,
} as const;

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden' }, // hides what would show beside the column in a wide window
  page: { flex: 1, backgroundColor: colors.white },
});
