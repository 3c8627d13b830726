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

// The login screen doesn't use Reanimated. Configure it here instead of at startup, so that the library isn't loaded
// until it's needed.
configureReanimatedLogger({level: ReanimatedLogLevel.warn, strict: false});

const Drawer = createDrawerNavigator<AppParamList>();

const routesWithSwipeToOpenMenu: string[] = [
  'SettingsStack',
  'BatteryInventoryStack',
  'BatteryMaintenanceStack',
  'OfficialsInspectionStack',
] satisfies DrawerRouteName[];

/**
 * Mounts a feature only while it's focused, because features rely on unmounting to stop their work and clean up. Also
 * resets the feature's route when the worker switches to another feature. When the worker returns, the feature opens on
 * its first screen and doesn't apply the parameters of an old link again.
 */
function MountedWhileFocused({children}: {children: ReactNode}) {
  const navigation = useNavigation();
  const {key} = useRoute();
  // Only check the drawer's own routes. That way, the feature stays mounted while a screen in the root stack, such as
  // the media viewer, covers it.
  const isFocused = useNavigationState(({routes, index}) => routes[index]?.key === key);
  const shouldResetRoute = useNavigationState(
    ({routes, index}) =>
      routes[index]?.key !== key && routes.some(route => route.key === key && (route.state ?? route.params)),
  );
  useEffect(() => {
    if (!shouldResetRoute) return undefined;
    // Defer the reset. At this point, the drawer may still have its previous state, so the reset would undo the switch
    // to the other feature.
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
  swipeEnabled: routesWithSwipeToOpenMenu.includes(route.name),
  swipeEdgeWidth: 50,
});

/** Disables the screen behind the open menu. Part of it stays visible, but pressing it only closes the menu. */
function InertWhileMenuOpen({children}: {children: ReactNode}) {
  const isMenuOpen = useDrawerStatus() === 'open';
  return (
    <InertView isInert={isMenuOpen} style={styles.screen}>
      {children}
    </InertView>
  );
}

/** Main navigator of the logged-in app, with one route for each feature that the worker has access to. */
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
