import {createDrawerNavigator, type DrawerScreenProps, useDrawerStatus} from '@react-navigation/drawer';
import {CommonActions, useNavigation, useNavigationState, useRoute} from '@react-navigation/native';
import {type ReactNode, useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {configureReanimatedLogger, ReanimatedLogLevel} from 'react-native-reanimated';

import {InertView} from '../../components/layers/InertView';
import {Colors, useIntlMessage} from '../../uikit';
import {isPreliveStage} from '../config/stage';
import {MenuView} from '../menu/MenuView';
import type {AppParamList} from './AppParamList';
import type {DrawerRouteName} from './AppParamList';
import {drawerRoutes} from './drawerRoutes';
import {useMainDrawerScreenNames} from './useMainDrawerScreenNames';

// Here, for no screen before the login moves with this library.
configureReanimatedLogger({level: ReanimatedLogLevel.warn, strict: false});

const Drawer = createDrawerNavigator<AppParamList>();

const routesWithSwipeToOpen: string[] = [
  'SettingsStack',
  'BatteryInventoryStack',
  'BatteryMaintenanceStack',
  'OfficialsInspectionStack',
] satisfies DrawerRouteName[];

/**
 * Features clean up when they unmount, so only the focused one is mounted. A route left behind forgets
 * its screens and parameters too: it begins afresh on the way back, and applies no old link again.
 */
function MountedWhileFocused({children}: {children: ReactNode}) {
  const navigation = useNavigation();
  const {key} = useRoute();
  // A screen of the root stack, such as the media viewer, covers the drawer without ending what goes on there.
  const isFocused = useNavigationState(({routes, index}) => routes[index]?.key === key);
  const shouldResetRoute = useNavigationState(
    ({routes, index}) =>
      routes[index]?.key !== key && routes.some(route => route.key === key && (route.state ?? route.params)),
  );
  useEffect(() => {
    if (!shouldResetRoute) return undefined;
    // On the next turn: until then the drawer may still hold the state from before the change.
    const timer = setTimeout(() =>
      navigation.dispatch(state => {
        const routes = state.routes.map(route => (route.key === key ? {key, name: route.name} : route));
        return {...CommonActions.reset({...state, routes} as never), target: state.key};
      }),
    );
    return () => clearTimeout(timer);
  }, [shouldResetRoute, navigation, key]);
  return isFocused ? children : null;
}

const getDrawerScreenOptions = ({route}: DrawerScreenProps<AppParamList>) => ({
  headerShown: false,
  drawerType: 'front' as const,
  overlayColor: Colors.transparent300,
  drawerStyle: {backgroundColor: Colors.layer.floor1, width: 320},
  swipeEnabled: routesWithSwipeToOpen.includes(route.name),
  swipeEdgeWidth: 50,
});

/** Under the open menu a screen still shows, and only a press beside the menu leads back to it. */
const InertWhileMenuOpen = ({children}: {children: ReactNode}) => (
  <InertView isInert={useDrawerStatus() === 'open'} style={styles.screen}>
    {children}
  </InertView>
);

/** The logged-in app: one route for each feature that the worker may use. */
export function MainDrawerNavigator() {
  const allowedRoutes = useMainDrawerScreenNames();
  const overlayAccessibilityLabel = useIntlMessage($tk.iconButtons.close);
  const routes = drawerRoutes.filter(
    ({name}) =>
      allowedRoutes.includes(name) ||
      name === 'SettingsStack' ||
      (name === 'VehicleSearchDebugScreen' && isPreliveStage()),
  );
  return (
    <Drawer.Navigator
      initialRouteName={allowedRoutes[0] ?? routes[0].name}
      screenOptions={props => ({...getDrawerScreenOptions(props), overlayAccessibilityLabel})}
      screenLayout={({children}) => (
        <InertWhileMenuOpen>
          <MountedWhileFocused>{children}</MountedWhileFocused>
        </InertWhileMenuOpen>
      )}
      drawerContent={({state}) => <MenuView state={state} />}
    >
      {routes.map(({name, component}) => (
        <Drawer.Screen key={name} name={name} component={component} />
      ))}
    </Drawer.Navigator>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
