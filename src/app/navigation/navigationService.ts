import {CommonActions, type NavigationState, type PartialState} from '@react-navigation/native';

import type {AppParamList} from './AppParamList';
import {navigationRef} from './navigationRef';

type AnyNavigationState = NavigationState | PartialState<NavigationState>;

/** The focused routes from the root to the deepest. */
export function getFocusedRouteNames(state: AnyNavigationState | undefined): string[] {
  const route = state?.routes[state.index ?? -1];
  return route ? [route.name, ...getFocusedRouteNames(route.state)] : [];
}

/** The focused routes, and those that lie below them in their stacks. */
function getOpenRoutes(state: AnyNavigationState | undefined): string[] {
  const {routes = [], index = 0, type} = state ?? {};
  return routes
    .slice(type === 'stack' ? 0 : index, index + 1)
    .flatMap(route => [route.name, ...getOpenRoutes(route.state)]);
}

const mapScreenNames = ['CollectionMapScreen', 'NavigationMapScreen', 'DeploySessionMapScreen'];

const endsAtMapScreen = (path: string[]) => mapScreenNames.includes(path.at(-1) ?? '');

/** Whether a map lies below the focused screen, as below a scanner. A map over another map is none the less a map. */
function isAboveMapScreen(state: AnyNavigationState | undefined): boolean {
  if (!state || endsAtMapScreen(getFocusedRouteNames(state))) return false;
  const {routes, index = -1, type} = state;
  const isAboveMap =
    type === 'stack' &&
    routes.slice(0, index).some(route => endsAtMapScreen([route.name, ...getFocusedRouteNames(route.state)]));
  return isAboveMap || isAboveMapScreen(routes[index]?.state);
}

const getCurrentRouteNames = () => (navigationRef.isReady() ? getFocusedRouteNames(navigationRef.getRootState()) : []);

/** Openings that the navigators could not take yet, oldest first, the newest one of each route. */
const pendingNavigations = new Map<string, () => void>();

/** Every mounted navigator's state, the outermost first. */
const getMountedNavigatorStates = (state: AnyNavigationState | undefined): NavigationState[] =>
  state?.stale === false ? [state, ...state.routes.flatMap(route => getMountedNavigatorStates(route.state))] : [];

/** The stack of the logged-in app comes after the login's answers, and the menu's code later still. */
function isRouteMounted(name: string): boolean {
  const states = navigationRef.isReady() ? getMountedNavigatorStates(navigationRef.getRootState()) : [];
  const app = states.find(({routeNames}) => routeNames.includes('MainStack'));
  // All wait for the menu, in their order: it would close what was opened over it before.
  return app
    ? app.routes.some(route => route.name === 'MainStack' && route.state?.stale === false)
    : states.some(({routeNames}) => routeNames.includes(name));
}

/** Opens at once, or as soon as the app is there to open it. */
function navigateWhenMounted(name: string, open: () => void): void {
  pendingNavigations.delete(name);
  if (isRouteMounted(name)) open();
  else pendingNavigations.set(name, open);
}

navigationRef.addListener('state', () =>
  [...pendingNavigations].forEach(([name, open]) => navigateWhenMounted(name, open)),
);

/** Navigation for code outside the screens. What it opens before the app is mounted shows afterwards. */
export const navigationService = {
  /** Goes back to a route that is already in the stack, and finds one of a nested navigator by its name. */
  navigate<Name extends keyof AppParamList>(name: Name, params?: AppParamList[Name]): void {
    navigateWhenMounted(name, () => navigationRef.dispatch(CommonActions.navigate(name, params, {pop: true})));
  },
  /** For the end of a session: nobody else is led to what was to open in it. */
  cancelPendingNavigations: (): void => pendingNavigations.clear(),
  goBack(): void {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
  reset(state: PartialState<NavigationState>): void {
    if (navigationRef.isReady()) navigationRef.reset(state);
  },
  /** Takes the place of what lies over a map; any other screen stays below. */
  replace<Name extends keyof AppParamList>(name: Name, params?: AppParamList[Name]): void {
    navigateWhenMounted(name, () => {
      if (isAboveMapScreen(navigationRef.getRootState())) navigationService.goBack();
      navigationService.navigate(name, params);
    });
  },
  getOpenRoutes: (): string[] => (navigationRef.isReady() ? getOpenRoutes(navigationRef.getRootState()) : []),
  /** Whether nothing is open that lies over the first screen of a feature, and could be lost. */
  isAtFirstScreen: (): boolean => navigationService.getOpenRoutes().length === getCurrentRouteNames().length,
  getCurrentRoute: (): string => getCurrentRouteNames().at(-1) ?? '',
  isCurrentStack: (name: string): boolean => getCurrentRouteNames()[0] === name,
  isRouteInStack: (name: string): boolean => getCurrentRouteNames().includes(name),
};
