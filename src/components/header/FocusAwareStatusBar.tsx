import { DrawerStatusContext } from '@react-navigation/drawer';
import { useIsFocused } from '@react-navigation/native';
import { use, type ComponentProps } from 'react';

import { StatusBar } from '@/platform/statusBar';

type FocusAwareStatusBarProps = ComponentProps<typeof StatusBar> & {
  /** "Drawer": of the menu, which stands beside the shown screen while it is closed. */
  type?: 'Drawer';
};

/** Settings of the system's status bar that hold while the screen around them is shown. */
export function FocusAwareStatusBar({ type, ...settings }: FocusAwareStatusBarProps) {
  const focused = useIsFocused();
  const drawer = use(DrawerStatusContext);
  return focused && (type !== 'Drawer' || drawer === 'open') ? <StatusBar {...settings} /> : null;
}
