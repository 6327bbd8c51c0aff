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

import { autorun, isMotionAllowed } from './values';

type Style = Record<string, number | string | Record<string, number | string>[]>;

const unitless = ['opacity', 'zIndex', 'scale'];
const withUnit = (name: string, value: number | string) =>
  typeof value === 'number' && !unitless.includes(name) ? `${value}px` : String(value);

/** Converts a style to the CSS of browsers. */
const toCss = (style: Style) =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [
      name,
      Array.isArray(value)
        ? value.flatMap((step) => Object.entries(step).map(([kind, by]) => `${kind}(${withUnit(kind, by)})`)).join(' ')
        : withUnit(name, value),
    ]),
  );

/** A part of a style that changes without rendering the component again. */
class AnimatedStyle {
  constructor(readonly style: () => Style) {}
}
export const useAnimatedStyle = (style: () => Style) => useMemo(() => new AnimatedStyle(style), [style]);

type Transition = {
  frame: Keyframe;
  milliseconds: number;
  duration: (milliseconds: number) => Transition;
  easing: () => Transition;
};
/** An element's transition from or to a style. It is always linear, so `easing` changes nothing. */
const transition = (frame: Keyframe, milliseconds = 300): Transition => ({
  frame,
  milliseconds,
  duration: (other) => transition(frame, other),
  easing: () => transition(frame, milliseconds),
});
export const FadeIn = transition({ opacity: 0, offset: 0 });
export const FadeOut = transition({ opacity: 0, offset: 1 });
export const SlideInDown = transition({ transform: 'translateY(100%)', offset: 0 });
export const SlideOutDown = transition({ transform: 'translateY(100%)', offset: 1 });
export const SlideInRight = transition({ transform: 'translateX(100vw)', offset: 0 });
export const SlideOutRight = transition({ transform: 'translateX(100vw)', offset: 1 });
/** Elements slide to their new place when others appear or disappear. */
export const LinearTransition = transition({});

/** Puts an element that React is removing back into the page until its exit animation has ended. */
function animateExit(element: HTMLElement, { frame, milliseconds }: Transition) {
  const { offsetTop: top, offsetLeft: left, offsetWidth: width, offsetHeight: height } = element;
  const scrolled = [...element.querySelectorAll('*')].map((part) => [part, part.scrollTop] as const);
  const place = new Comment();
  element.before(place);
  queueMicrotask(() => {
    if (element.isConnected || !place.isConnected) return place.remove();
    place.replaceWith(element);
    Object.assign(element.style, toCss({ position: 'absolute', margin: 0, top, left, width, height }));
    for (const [part, offset] of scrolled) if (offset) part.scrollTop = offset;
    // Only the children are inert: the element itself must still keep presses from what it covers.
    for (const child of element.children) (child as HTMLElement).inert = true;
    element.animate([frame], { duration: milliseconds, fill: 'forwards' }).onfinish = () => element.remove();
  });
}

/** Slides an element from its last position to the new one, which it returns. */
function slideFrom(lastTop: number | undefined, element: HTMLElement, { milliseconds }: Transition) {
  if (element.getClientRects().length === 0) return undefined; // on a covered screen, elements have no position
  const { offsetTop: top } = element;
  const frame = { transform: `translateY(${(lastTop ?? top) - top}px)`, offset: 0 };
  if (lastTop !== undefined && lastTop !== top) element.animate([frame], { duration: milliseconds, composite: 'add' });
  return top;
}

type Loop = { animationName: Record<string, Style>; animationDuration: string; animationTimingFunction: string };

/** Plays a loop for as long as the element is there. */
function play(element: HTMLElement, { animationName, animationDuration, animationTimingFunction: easing }: Loop) {
  const ends: Record<string, number> = { from: 0, to: 1 };
  const frames = Object.entries(animationName).map(([place, style]) => ({
    ...toCss(style),
    offset: ends[place] ?? parseFloat(place) / 100,
    easing,
  }));
  const turn = element.animate(frames, { duration: parseFloat(animationDuration), fill: 'forwards' });
  turn.onfinish = () => element.isConnected && turn.play(); // an endless one would continue after its element is gone
}

type Part = AnimatedStyle | Loop | ViewStyle;
type AnimatedViewProps = Omit<ComponentProps<typeof View>, 'style'> & {
  ref?: Ref<View>;
  style?: Part | (Part | false | undefined)[];
  entering?: Transition;
  exiting?: Transition;
  layout?: Transition;
};

const isLoop = (part: unknown): part is Loop => typeof part === 'object' && part !== null && 'animationName' in part;

function AnimatedView({ ref, style, entering, exiting, layout, ...props }: AnimatedViewProps) {
  const view = useRef<View>(null);
  const element = () => view.current as unknown as HTMLElement;
  const parts = [style].flat(Infinity) as (Part | false | undefined)[];

  useLayoutEffect(() => {
    const animatedStyles = parts.filter((part) => part instanceof AnimatedStyle);
    return autorun(() => animatedStyles.forEach((part) => Object.assign(element().style, toCss(part.style()))));
  });
  const enter = useEffectEvent(() => {
    parts.filter(isLoop).forEach((loop) => play(element(), loop));
    if (entering && isMotionAllowed) element().animate([entering.frame], entering.milliseconds);
  });
  const exit = useEffectEvent((left: HTMLElement) => {
    if (exiting && isMotionAllowed) animateExit(left, exiting);
  });
  useLayoutEffect(() => {
    const shown = element();
    enter();
    return () => exit(shown);
  }, []);
  const lastTop = useRef<number>(undefined);
  useLayoutEffect(() => {
    if (layout && isMotionAllowed) lastTop.current = slideFrom(lastTop.current, element(), layout);
  });
  useImperativeHandle(ref, () => view.current!);

  const fixedStyles = parts.filter((part) => !(part instanceof AnimatedStyle) && !isLoop(part));
  return <View {...props} ref={view} style={fixedStyles as ViewStyle[]} />;
}

export const Animated = {
  View: AnimatedView,
  ScrollView,
  createAnimatedComponent: <Props,>(component: ComponentType<Props>) => component,
};
