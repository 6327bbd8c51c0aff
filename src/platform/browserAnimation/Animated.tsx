import {
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  type ComponentProps,
  type ComponentType,
  type Ref,
} from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';

import { keepShown, moves } from './values';

type Style = Record<string, number | string | Record<string, number | string>[]>;

const unitless = ['opacity', 'zIndex', 'scale'];
const withUnit = (name: string, value: number | string) =>
  typeof value === 'number' && !unitless.includes(name) ? `${value}px` : String(value);

/** A style as browsers spell it. */
const spelled = (style: Style) =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [
      name,
      Array.isArray(value)
        ? value.flatMap((step) => Object.entries(step).map(([kind, by]) => `${kind}(${withUnit(kind, by)})`)).join(' ')
        : withUnit(name, value),
    ]),
  );

/** A part of a style that changes without drawing the screen anew. */
class Moving {
  constructor(readonly style: () => Style) {}
}
export const useAnimatedStyle = (style: () => Style) => useMemo(() => new Moving(style), [style]);

type Motion = { frame: Keyframe; length: number; duration: (length: number) => Motion; easing: () => Motion };
/** How an element comes from a state, or leaves to it: always at an even pace. */
const motion = (frame: Keyframe, length = 300): Motion => ({
  frame,
  length,
  duration: (other) => motion(frame, other),
  easing: () => motion(frame, length),
});
export const FadeIn = motion({ opacity: 0, offset: 0 });
export const FadeOut = motion({ opacity: 0, offset: 1 });
export const SlideInDown = motion({ transform: 'translateY(100%)', offset: 0 });
export const SlideOutDown = motion({ transform: 'translateY(100%)', offset: 1 });
export const SlideInRight = motion({ transform: 'translateX(100vw)', offset: 0 });
export const SlideOutRight = motion({ transform: 'translateX(100vw)', offset: 1 });
/** How elements go to their new place when others come and leave. */
export const LinearTransition = motion({});

/** Brings an element back that is being taken away, until it has left for the eye too. */
function leave(element: HTMLElement, { frame, length }: Motion) {
  const { offsetTop: top, offsetLeft: left, offsetWidth: width, offsetHeight: height } = element;
  const scrolled = [...element.querySelectorAll('*')].map((part) => [part, part.scrollTop] as const);
  const place = new Comment();
  element.before(place);
  queueMicrotask(() => {
    if (element.isConnected || !place.isConnected) return place.remove();
    place.replaceWith(element);
    Object.assign(element.style, spelled({ position: 'absolute', margin: 0, top, left, width, height }));
    for (const [part, offset] of scrolled) if (offset) part.scrollTop = offset;
    // The element itself still keeps presses from what it covers.
    for (const child of element.children) (child as HTMLElement).inert = true;
    element.animate([frame], { duration: length, fill: 'forwards' }).onfinish = () => element.remove();
  });
}

/** Lets an element slide to its place from where it stood before; returns the new place. */
function moveFrom(lastTop: number | undefined, element: HTMLElement, { length }: Motion) {
  const { offsetTop: top } = element;
  const frame = { transform: `translateY(${(lastTop ?? top) - top}px)`, offset: 0 };
  if (lastTop !== undefined && lastTop !== top) element.animate([frame], { duration: length, composite: 'add' });
  return top;
}

type Loop = { animationName: Record<string, Style>; animationDuration: string; animationTimingFunction: string };

/** Plays a loop for as long as the element is there. */
function play(element: HTMLElement, { animationName, animationDuration, animationTimingFunction: easing }: Loop) {
  const ends: Record<string, number> = { from: 0, to: 1 };
  const frames = Object.entries(animationName).map(([place, style]) => ({
    ...spelled(style),
    offset: ends[place] ?? parseFloat(place) / 100,
    easing,
  }));
  const turn = element.animate(frames, { duration: parseFloat(animationDuration), fill: 'forwards' });
  turn.onfinish = () => element.isConnected && turn.play(); // one without end would outlive its element
}

type Part = Moving | Loop | ViewStyle;
type AnimatedViewProps = Omit<ComponentProps<typeof View>, 'style'> & {
  ref?: Ref<View>;
  style?: Part | (Part | false | undefined)[];
  entering?: Motion;
  exiting?: Motion;
  layout?: Motion;
};

const isLoop = (part: unknown): part is Loop => typeof part === 'object' && part !== null && 'animationName' in part;

function AnimatedView({ ref, style, entering, exiting, layout, ...props }: AnimatedViewProps) {
  const view = useRef<View>(null);
  const element = () => view.current as unknown as HTMLElement;
  const parts = [style].flat(Infinity) as (Part | false | undefined)[];

  useLayoutEffect(() => {
    const moving = parts.filter((part) => part instanceof Moving);
    return keepShown(() => moving.forEach((part) => Object.assign(element().style, spelled(part.style()))));
  });
  const enter = useEffectEvent(() => {
    parts.filter(isLoop).forEach((loop) => play(element(), loop));
    if (entering && moves) element().animate([entering.frame], entering.length);
  });
  const exit = useEffectEvent((left: HTMLElement) => {
    if (exiting && moves) leave(left, exiting);
  });
  useLayoutEffect(() => {
    const shown = element();
    enter();
    return () => exit(shown);
  }, []);
  const lastTop = useRef<number>(undefined);
  useLayoutEffect(() => {
    if (layout && moves) lastTop.current = moveFrom(lastTop.current, element(), layout);
  });
  useImperativeHandle(ref, () => view.current!);

  const still = parts.filter((part) => !(part instanceof Moving) && !isLoop(part));
  return <View {...props} ref={view} style={still as ViewStyle[]} />;
}

export const Animated = {
  View: AnimatedView,
  ScrollView,
  createAnimatedComponent: <Props,>(component: ComponentType<Props>) => component,
};
