import {
  Component,
  Suspense,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import Button, { ButtonType } from '@/components/controls/Button';
import { Column } from '@/components/look/Column';
import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';
import { returnToOpen } from '@/navigation/navigation';
import type { RouteName } from '@/navigation/routes';
import { slideIn } from '@/platform/slideIn';

import { fetchAgain } from './lazy';

type ScreenFrameProps = { children: ReactNode; onLeave: () => void };

const SOON = 300;

/** While the code of a screen loads; mostly that takes no time worth a sign. */
function Loading() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), SOON);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View aria-busy style={[styles.page, styles.centred]}>
      {isLate && <ActivityIndicator aria-label="불러오는 중" size="large" color={colors.main} />}
    </View>
  );
}

/** Around every screen: a sign of waiting while its code loads, a way out when it could not be loaded or failed. */
export class ScreenFrame extends Component<ScreenFrameProps, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  componentWillUnmount() {
    if (this.state.failed) fetchAgain();
  }

  retry = () => {
    fetchAgain();
    this.setState({ failed: false });
  };

  render() {
    if (!this.state.failed) return <Suspense fallback={<Loading />}>{this.props.children}</Suspense>;
    return (
      <View style={[styles.page, styles.centred]}>
        <Text style={styles.message}>화면을 열 수 없습니다.{'\n'}잠시 후 다시 시도해주세요.</Text>
        <View style={styles.buttons}>
          <Button
            label="돌아가기"
            type={ButtonType.activatedGray}
            containerStyle={styles.button}
            onPress={this.props.onLeave}
          />
          <Button label="다시 시도" containerStyle={styles.button} onPress={this.retry} />
        </View>
      </View>
    );
  }
}

type ScreenLayoutProps = {
  children: ReactElement;
  navigation: { goBack: () => void; getState: () => { routes: { key: string }[] } };
  route: { key: string; name: string };
  options: { animation?: string };
};

const asks = new Map<string, () => void>();
/** Gives a screen something to do in the moment before it is drawn, where there is one. */
export const whileOpening = (name: RouteName, ask: () => void) => void asks.set(name, ask);

type OpeningPageProps = { name: string; isFirst: boolean; animation?: string; children: ReactNode };

/** A browser shows nothing while it draws a screen: so the empty page comes first, as the answer to the finger. */
function OpeningPage({ name, isFirst, animation, children }: OpeningPageProps) {
  const [opens] = useState(!isFirst); // for good: another answer would begin the screen anew
  const page = useRef<View>(null);
  const enter = useEffectEvent(() => {
    if (!opens) return;
    slideIn?.(page.current, animation);
    asks.get(name)?.();
  });
  const [isDrawn, setIsDrawn] = useState(false);
  useLayoutEffect(() => {
    enter();
    // Once the empty page has been painted: and then in one go, since whatever the browser interrupts begins anew.
    const frame = requestAnimationFrame(() => setTimeout(() => setIsDrawn(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  if (!opens) return children;
  return (
    <View ref={page} style={styles.page}>
      {isDrawn && children}
    </View>
  );
}

function screenLayout({ children, navigation, route, options }: ScreenLayoutProps) {
  const frame = <ScreenFrame onLeave={navigation.goBack}>{children}</ScreenFrame>;
  return (
    <Column route={route.name} style={styles.place}>
      {slideIn ? (
        <OpeningPage
          name={route.name}
          isFirst={navigation.getState().routes[0]?.key === route.key}
          animation={options.animation}
        >
          {frame}
        </OpeningPage>
      ) : (
        frame
      )}
    </Column>
  );
}

/** What every stack navigator of the application has in common. */
export const stack = {
  UNSTABLE_router: returnToOpen,
  screenOptions: {
    animation: 'default',
    // Newer iPhones go back at a swipe anywhere: who moves a film's seek bar or an enlarged picture would leave.
    fullScreenGestureEnabled: false,
  },
  screenLayout,
} as const;

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden' }, // else what stands beside it would show in a wide window
  page: { flex: 1, backgroundColor: colors.white },
  centred: { justifyContent: 'center', gap: 24, padding: 20 },
  message: { ...textSize.large, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
