import { createDrawerNavigator } from '@react-navigation/drawer';

import { Later } from '@/components/Later';
import type { RouteParams } from '@/navigation/routes';

import { Drawer } from './Drawer';
import { MainTabNavigator } from './MainTabNavigator';

const DrawerNavigator = createDrawerNavigator<RouteParams>();

/** The tabs with the menu beside them. */
export function MainDrawerNavigator() {
  return (
    <DrawerNavigator.Navigator
      initialRouteName="MainTab"
      defaultStatus="closed"
      drawerContent={(props) => (
        <Later>
          <Drawer {...props} />
        </Later>
      )}
      screenOptions={{
        headerShown: false,
        drawerPosition: 'right',
        drawerType: 'slide',
        drawerStyle: { width: '100%' },
        overlayAccessibilityLabel: '메뉴 닫기',
      }}
    >
      <DrawerNavigator.Screen name="MainTab" component={MainTabNavigator} />
    </DrawerNavigator.Navigator>
  );
}
