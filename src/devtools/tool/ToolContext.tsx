import { createContext, use, useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { ThemeBlack, Themes, ThemeWhite, type Theme } from './palettes';

type Shown = [shown: boolean, setShown: (shown: boolean) => void];

type Tools = {
  theme: Theme;
  setTheme: (theme: Theme) => void;
  /** Whether each window is open, and its setter. */
  requestLog: Shown;
  storedValues: Shown;
  log: Shown;
  /** Any value that the host application wants to share here. */
  navigationContainer: unknown;
  setNavigationContainer: (value: unknown) => void;
};

const nothing = () => undefined;
const hidden: Shown = [false, nothing];

export const ToolContext = createContext<Tools>({
  theme: ThemeWhite,
  setTheme: nothing,
  requestLog: hidden,
  storedValues: hidden,
  log: hidden,
  navigationContainer: [],
  setNavigationContainer: nothing,
});

/** Holds the state that the panel's parts share. It is lost when the panel is disabled. */
export function ToolContextProvider({ children }: { children: ReactNode }) {
  const [theme, setTheme] = useState<Theme>(ThemeWhite);
  const [navigationContainer, setNavigationContainer] = useState<unknown>([]);
  const requestLog = useState(false);
  const storedValues = useState(false);
  const log = useState(false);
  return (
    <ToolContext
      value={{
        theme,
        setTheme,
        requestLog,
        storedValues,
        log,
        navigationContainer,
        setNavigationContainer: (value) => setNavigationContainer(() => value),
      }}
    >
      {children}
    </ToolContext>
  );
}

export function useTools() {
  const tools = use(ToolContext);
  return { ...tools, pallete: tools.theme === ThemeBlack ? Themes.black : Themes.white };
}

/** Sets `navigationContainer` in the panel's context. For components inside the panel. */
export function useNavigationContainer(value: unknown) {
  const keep = useEffectEvent(use(ToolContext).setNavigationContainer);
  useEffect(() => keep(value), [value]);
}
