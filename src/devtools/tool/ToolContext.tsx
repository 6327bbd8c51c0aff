import { createContext, use, useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { ThemeBlack, Themes, ThemeWhite, type Theme } from './palettes';

type Shown = [shown: boolean, setShown: (shown: boolean) => void];

type Tools = {
  theme: Theme;
  setTheme: (theme: Theme) => void;
  /** The windows. */
  requestLog: Shown;
  storedValues: Shown;
  log: Shown;
  /** A value of the host's own. */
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

/** What the parts of the panel share for as long as it is enabled. */
export function ToolContextProvider({ children }: { children: ReactNode }) {
  const [theme, setTheme] = useState<Theme>(ThemeWhite);
  const [navigationContainer, hold] = useState<unknown>([]);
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
        setNavigationContainer: (value) => hold(() => value),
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

/** Leaves a value in the panel's context for as long as the calling component is shown in it. */
export function useNavigationContainer(value: unknown) {
  const keep = useEffectEvent(use(ToolContext).setNavigationContainer);
  useEffect(() => keep(value), [value]);
}
