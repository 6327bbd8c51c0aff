import { DrawerStatusContext } from '@react-navigation/drawer';
import { useIsFocused } from '@react-navigation/native';
import { use, type ComponentProps } from 'react';

import { StatusBar } from '@/platform/statusBar';

type FocusAwareStatusBarProps = ComponentProps<typeof StatusBar> & {
  /** "Drawer" for the menu, which stays mounted beside the shown screen while it is closed. */
  type?: 'Drawer';
};

/** Applies settings to the system's status bar while the screen around it is shown. */
export function FocusAwareStatusBar({ type, ...settings }: FocusAwareStatusBarProps) {
  const focused = useIsFocused();
  const drawer = use(DrawerStatusContext);
  return focused && (type !== 'Drawer' || drawer === 'open') ? <StatusBar {...settings} /> : null;
}
