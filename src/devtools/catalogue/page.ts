import type { ComponentType } from 'react';

import { lazy } from '@/components/navigators/lazy';

/** A screen of the catalogue, which carries its settings itself. */
export type PageComponent = ComponentType & {
  /** Its name in the list, in the stack and in its header. */
  title?: string;
  headerShown?: boolean | 'true';
  gestureEnabled?: boolean;
  description?: unknown;
  platform?: readonly string[];
};

export type PageSection = { title: string; data: readonly PageComponent[] };

type Settings = Pick<PageComponent, 'title' | 'headerShown' | 'gestureEnabled' | 'description' | 'platform'>;

/** Gives a screen what its catalogue reads; its name too, since builds shorten those of functions. */
export function page(name: string, component: ComponentType, settings: Settings): PageComponent {
  Object.defineProperty(component, 'name', { value: name });
  return Object.assign(component, settings);
}

/** A page whose code is fetched when it first shows. */
export const lazyPage = (name: string, load: () => Promise<{ default: ComponentType }>, settings: Settings) =>
  page(name, lazy(load), settings);

export const screenNameOf = ({ title, name }: PageComponent) => title || name;
