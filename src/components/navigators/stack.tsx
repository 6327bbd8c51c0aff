import type { NavigationAction, NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Column } from '@/components/look/Column';
import { colors } from '@/components/look/theme';
import { askQuestion } from '@/components/overlays/questions';
import { currentScreen } from '@/navigation/navigation';
import { returnToOpen } from '@/navigation/returnToOpen';
import type { RouteName } from '@/navigation/routes';
import { forgetInput, holdsInput } from '@/navigation/unsavedInput';
import { enterPage } from '@/platform/enterPage';

import { ScreenErrorBoundary } from './ScreenErrorBoundary';

type ScreenLayoutProps = {
  children: ReactElement;
  navigation: { goBack: () => void; getState: () => { routes: { key: string }[] } };
  route: { key: string; name: string };
  options: { animation?: string; title?: string };
};

const asks = new Map<string, () => void>();
/** Gives a screen something to do in the moment before it is drawn, where there is one. */
export const whileOpening = (name: RouteName, ask: () => void) => void asks.set(name, ask);

type OpeningPageProps = { name: string; isFirst: boolean; animation?: string; title?: string; children: ReactNode };

/** A browser shows nothing while it draws a screen: so the empty page comes first, as the answer to the finger. */
function OpeningPage({ name, isFirst, animation, title, children }: OpeningPageProps) {
  const [opens] = useState(!isFirst); // for good: another answer would begin the screen anew
  const page = useRef<View>(null);
  const enter = useEffectEvent(() => {
    if (!opens) return undefined;
    asks.get(name)?.();
    return enterPage?.(page.current!, animation);
  });
  const [isDrawn, setIsDrawn] = useState(false);
  useLayoutEffect(() => {
    const leave = enter();
    // Once the empty page has been painted: and then in one go, since whatever the browser interrupts begins anew.
    const frame = requestAnimationFrame(() => setTimeout(() => setIsDrawn(true)));
    return () => {
      cancelAnimationFrame(frame);
      leave?.();
    };
  }, []);
  if (!opens) return children;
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

/** The screen over which she is being asked: a second press asks nothing more. */
let asking: string | undefined;

/**
 * What a parent has typed or chosen on a screen is lost only with her consent, when something else closes it or leads
 * away. A step back is her own, and a screen closes itself when its input has been sent.
 */
const screenListeners = ({ navigation, route }: Screen) => ({
  beforeRemove: ({ preventDefault, data: { action } }: Leaving) => {
    const isLeft = action.type === 'NAVIGATE' || (action.type.startsWith('POP') && action.source !== route.key);
    if (!isLeft || !holdsInput(route)) return;
    preventDefault();
    if (asking && asking === currentScreen()) return;
    asking = currentScreen();
    void askQuestion('이동하면 작성 중인 내용이 사라집니다.', { yes: '이동' }).then((agrees) => {
      asking = undefined;
      if (!agrees) return;
      forgetInput();
      navigation.dispatch(action);
    });
  },
});

/** What every stack navigator of the application has in common. */
export const stack = {
  UNSTABLE_router: returnToOpen,
  screenOptions: {
    animation: 'default',
    // Newer iPhones go back at a swipe anywhere: who moves a film's seek bar or an enlarged picture would leave.
    fullScreenGestureEnabled: false,
  },
  screenLayout,
  screenListeners,
} as const;

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden' }, // else what stands beside it would show in a wide window
  page: { flex: 1, backgroundColor: colors.white },
});
