import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

type ScreenOf<Params> = {
  component: ComponentType;
  options?: NativeStackNavigationOptions;
  initialParams?: Partial<Params>;
  /** With another id, the screen opens a second time instead of going back to the open one. */
  getId?: (route: { params?: Params }) => string;
};

const { Screen } = createNativeStackNavigator();

/** The screens of a navigator. The type check demands one for each of its routes. */
export const screensOf = <Routes extends object>(screens: { [Name in keyof Routes]: ScreenOf<Routes[Name]> }) =>
  Object.entries(screens as Record<string, ScreenOf<object>>).map(([name, screen]) => (
    <Screen key={name} name={name} {...screen} />
  ));
