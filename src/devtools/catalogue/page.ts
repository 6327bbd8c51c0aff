import type { ComponentType } from 'react';

import { lazy } from '@/components/navigators/lazy';

/** A page of the catalogue: a component with its settings as properties. */
export type PageComponent = ComponentType & {
  /** The page's name in the list and in its header, and its route name. */
  title?: string;
  headerShown?: boolean | 'true';
  gestureEnabled?: boolean;
  description?: unknown;
  platform?: readonly string[];
};

export type PageSection = { title: string; data: readonly PageComponent[] };

type Settings = Pick<PageComponent, 'title' | 'headerShown' | 'gestureEnabled' | 'description' | 'platform'>;

/** Adds the settings to a component. Sets its name, too, because builds shorten function names. */
export function page(name: string, component: ComponentType, settings: Settings): PageComponent {
  Object.defineProperty(component, 'name', { value: name });
  return Object.assign(component, settings);
}

/** A page whose code is loaded when it is first opened. */
export const lazyPage = (name: string, load: () => Promise<{ default: ComponentType }>, settings: Settings) =>
  page(name, lazy(load), settings);

export const screenNameOf = ({ title, name }: PageComponent) => title || name;
