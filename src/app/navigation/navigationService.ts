import {CommonActions, type NavigationState, type PartialState} from '@react-navigation/native';

import type {AppParamList} from './AppParamList';
import {navigationRef} from './navigationRef';

type AnyNavigationState = NavigationState | PartialState<NavigationState>;

/** Returns the names of the focused routes, from the root to the innermost one. */
export function getFocusedRouteNames(state: AnyNavigationState | undefined): string[] {
  const route = state?.routes[state.index ?? -1];
  return route ? [route.name, ...getFocusedRouteNames(route.state)] : [];
}

/** Returns the names of the focused routes and of the routes behind them in their stacks. */
function getOpenRouteNames(state: AnyNavigationState | undefined): string[] {
  const {routes = [], index = 0, type} = state ?? {};
  // Only stacks have routes behind the focused one. The menu has all features as routes, but only one is open.
  const openRoutes = routes.slice(type === 'stack' ? 0 : index, index + 1);
  return openRoutes.flatMap(route => [route.name, ...getOpenRouteNames(route.state)]);
}

const mapScreenNames = ['CollectionMapScreen', 'NavigationMapScreen', 'DeploySessionMapScreen'];

/** True if the innermost of the focused routes is a map. */
const endsWithMapScreen = (focusedRouteNames: string[]) => mapScreenNames.includes(focusedRouteNames.at(-1) ?? '');

/**
 * True if the focused screen, such as a scanner, covers a map. False if the focused screen is a map itself, even if it
 * covers another map.
 */
function isNonMapScreenAboveMap(state: AnyNavigationState | undefined): boolean {
  if (!state || endsWithMapScreen(getFocusedRouteNames(state))) return false;
  const {routes, index = -1, type} = state;
  const coveredRoutes = type === 'stack' ? routes.slice(0, index) : [];
  const isAboveMap = coveredRoutes.some(route => endsWithMapScreen([route.name, ...getFocusedRouteNames(route.state)]));
  return isAboveMap || isNonMapScreenAboveMap(routes[index]?.state);
}

/** Returns undefined until the navigation has mounted. */
const getRootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

const getCurrentRouteNames = () => getFocusedRouteNames(getRootState());

/** Navigation calls waiting for their navigator to mount, oldest first. Only the latest call for each route is kept. */
const pendingNavigations = new Map<string, () => void>();

/** Returns the states of all mounted navigators, outermost first. */
const getMountedNavigatorStates = (state: AnyNavigationState | undefined): NavigationState[] =>
  state?.stale === false ? [state, ...state.routes.flatMap(route => getMountedNavigatorStates(route.state))] : [];

/**
 * True if the navigator that has this route is mounted. The app's root stack mounts after the login. The menu, which is
 * its route `MainStack`, mounts later, once its code has loaded. False while a bug report is open, because the
 * navigation could close the form and lose its text.
 */
function canNavigateToRoute(name: string): boolean {
  if (navigationService.getCurrentRoute() === 'BugReporterIssueScreen') return false;
  const states = getMountedNavigatorStates(getRootState());
  const appStack = states.find(({routeNames}) => routeNames.includes('MainStack'));
  if (!appStack) return states.some(({routeNames}) => routeNames.includes(name));
  // After the login, all routes wait for the menu. Otherwise, a navigation that is still waiting for the menu would
  // later close screens that were opened in the meantime.
  return appStack.routes.some(route => route.name === 'MainStack' && route.state?.stale === false);
}

/** Calls `open` now or, if that isn't possible yet, as soon as it is. */
function navigateWhenMounted(name: string, open: () => void): void {
  pendingNavigations.delete(name);
  if (canNavigateToRoute(name)) open();
  else pendingNavigations.set(name, open);
}

navigationRef.addListener('state', () =>
  [...pendingNavigations].forEach(([name, open]) => navigateWhenMounted(name, open)),
);

/**
 * Navigation for code outside of components. You can call `navigate` and `replace` before the app has mounted. The
 * screen then opens as soon as its navigator has mounted.
 */
export const navigationService = {
  /**
   * Opens a screen, even one in a nested navigator. If the screen is already in the stack, returns to it and closes the
   * screens on top of it.
   */
  navigate<Name extends keyof AppParamList>(name: Name, params?: AppParamList[Name]): void {
    navigateWhenMounted(name, () => navigationRef.dispatch(CommonActions.navigate(name, params, {pop: true})));
  },
  /** Call this when a session ends, so that pending navigations don't affect the next one. */
  cancelPendingNavigations: (): void => pendingNavigations.clear(),
  goBack(): void {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
  reset(state: PartialState<NavigationState>): void {
    if (navigationRef.isReady()) navigationRef.reset(state);
  },
  /**
   * Opens a screen. If the focused screen, such as a scanner, is on top of a map, the new screen replaces the focused
   * one. Otherwise, it opens on top.
   */
  replace<Name extends keyof AppParamList>(name: Name, params?: AppParamList[Name]): void {
    navigateWhenMounted(name, () => {
      if (isNonMapScreenAboveMap(getRootState())) navigationService.goBack();
      navigationService.navigate(name, params);
    });
  },
  getOpenRouteNames: (): string[] => getOpenRouteNames(getRootState()),
  /** True if the focused feature shows its first screen, with no other screen open on top of it. */
  isAtFirstScreen: (): boolean =>
    navigationService.getOpenRouteNames().length === getCurrentRouteNames().length &&
    // When a map opens this form, it's the only screen in its stack.
    navigationService.getCurrentRoute() !== 'BatteryInventoryCreateReportScreen',
  /** True if the menu covers the focused screen. */
  isMenuOpen(): boolean {
    const rootState = getRootState();
    const history = rootState?.routes[rootState.index]?.state?.history as {type: string}[] | undefined;
    // The drawer navigator adds an entry for the menu when it opens, and removes it when it closes.
    return history?.some(({type}) => type === 'drawer') ?? false;
  },
  getCurrentRoute: (): string => getCurrentRouteNames().at(-1) ?? '',
  isCurrentStack: (name: string): boolean => getCurrentRouteNames()[0] === name,
  isRouteInStack: (name: string): boolean => getCurrentRouteNames().includes(name),
};
