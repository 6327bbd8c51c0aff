import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useSyncExternalStore, type Ref } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import AppTheme from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** The one count of the application: every display shows it, and whoever starts it ends another's. */
const count = { remaining: 0, timer: undefined as ReturnType<typeof setInterval> | undefined };
const displays = new Set<() => void>();
const redraw = () => displays.forEach((draw) => draw());
const subscribe = (draw: () => void) => {
  displays.add(draw);
  return () => void displays.delete(draw);
};

function halt() {
  clearInterval(count.timer);
  count.timer = undefined;
}

type Owner = Record<'onTimes' | 'onPause' | 'onEnd', (seconds: number) => void> & { initialSeconds: number };
type OwnerRef = { current: Owner };

/** Stops at the beginning of the count; without one the numbers stay as they are. */
function reset({ current }: OwnerRef) {
  if (current.initialSeconds) count.remaining = current.initialSeconds;
  halt();
  redraw();
}

/** Counts on from the seconds left. Those that passed while the phone slept are counted off at once. */
function run(owner: OwnerRef) {
  let last = Date.now();
  count.timer = setInterval(() => {
    const passed = Math.max(1, Math.round((Date.now() - last) / 1000));
    last = Date.now();
    if (count.remaining > 0) {
      count.remaining = Math.max(0, count.remaining - passed);
      owner.current.onTimes(count.remaining);
    }
    if (count.remaining <= 0) {
      halt();
      owner.current.onEnd(count.remaining);
    }
    redraw();
  }, 1000);
}

const controls = (owner: OwnerRef) => ({
  /** Always from the beginning. */
  start: () => {
    reset(owner);
    run(owner);
  },
  pause: () => {
    owner.current.onPause(count.remaining);
    halt();
  },
  resume: () => {
    if (!count.timer) run(owner);
  },
  stop: () => {
    owner.current.onEnd(count.remaining);
    reset(owner);
  },
});
export type CountdownHandle = ReturnType<typeof controls>;

type CountdownTimerProps = Partial<Owner> & {
  ref?: Ref<CountdownHandle>;
  autoStart?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const ignore = () => undefined;

/** The time left in minutes and seconds, counted down once a second from `initialSeconds`. */
export default function CountdownTimer({
  ref,
  initialSeconds = 0,
  autoStart = false,
  style,
  textStyle,
  onTimes = ignore,
  onPause = ignore,
  onEnd = ignore,
}: CountdownTimerProps) {
  const remaining = useSyncExternalStore(subscribe, () => count.remaining);
  const owner = useRef<Owner>({ initialSeconds, onTimes, onPause, onEnd });
  useLayoutEffect(() => {
    owner.current = { initialSeconds, onTimes, onPause, onEnd };
  });
  useImperativeHandle(ref, () => controls(owner), []);
  useEffect(() => {
    reset(owner);
    if (autoStart) run(owner);
  }, [initialSeconds, autoStart]);
  useEffect(
    () => () => {
      controls(owner).pause();
      reset(owner);
    },
    [],
  );

  const [minutes, seconds] = [Math.trunc((remaining % 3600) / 60), Math.trunc(remaining) % 60];
  return (
    <View style={style}>
      <Text role="timer" style={[AppTheme.font12, textStyle]}>{`${minutes}:${seconds.zf(2)}`}</Text>
    </View>
  );
}
