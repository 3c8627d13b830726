import {CommonActions, type NavigationState, type PartialState} from '@react-navigation/native';

import type {AppParamList} from './AppParamList';
import {navigationRef} from './navigationRef';

type AnyState = NavigationState | PartialState<NavigationState>;

/** The focused routes from the root to the deepest. */
export function getFocusedPath(state: AnyState | undefined): string[] {
  const route = state?.routes[state.index ?? -1];
  return route ? [route.name, ...getFocusedPath(route.state)] : [];
}

/** The focused routes, and those that lie below them in their stacks. */
function getOpenRoutes(state: AnyState | undefined): string[] {
  const {routes = [], index = 0, type} = state ?? {};
  return routes
    .slice(type === 'stack' ? 0 : index, index + 1)
    .flatMap(route => [route.name, ...getOpenRoutes(route.state)]);
}

const mapScreens = ['CollectionMapScreen', 'NavigationMapScreen', 'DeploySessionMapScreen'];

const isMap = (path: string[]) => mapScreens.includes(path.at(-1) ?? '');

/** Whether a map lies below the focused screen, as below a scanner. A map over another map is none the less a map. */
function liesOverMap(state: AnyState | undefined): boolean {
  if (!state || isMap(getFocusedPath(state))) return false;
  const {routes, index = -1, type} = state;
  const isOver =
    type === 'stack' && routes.slice(0, index).some(route => isMap([route.name, ...getFocusedPath(route.state)]));
  return isOver || liesOverMap(routes[index]?.state);
}

const focusedPath = () => (navigationRef.isReady() ? getFocusedPath(navigationRef.getRootState()) : []);

/** Openings that the navigators could not take yet, oldest first, the newest one of each route. */
const awaited = new Map<string, () => void>();

/** Every mounted navigator's state, the outermost first. */
const getMountedStates = (state: AnyState | undefined): NavigationState[] =>
  state?.stale === false ? [state, ...state.routes.flatMap(route => getMountedStates(route.state))] : [];

/** The stack of the logged-in app comes after the login's answers, and the menu's code later still. */
function isMounted(name: string): boolean {
  const states = navigationRef.isReady() ? getMountedStates(navigationRef.getRootState()) : [];
  const app = states.find(({routeNames}) => routeNames.includes('MainStack'));
  // All wait for the menu, in their order: it would close what was opened over it before.
  return app
    ? app.routes.some(route => route.name === 'MainStack' && route.state?.stale === false)
    : states.some(({routeNames}) => routeNames.includes(name));
}

/** Opens at once, or as soon as the app is there to open it. */
function openWhenMounted(name: string, open: () => void): void {
  awaited.delete(name);
  if (isMounted(name)) open();
  else awaited.set(name, open);
}

navigationRef.addListener('state', () => [...awaited].forEach(([name, open]) => openWhenMounted(name, open)));

/** Navigation for code outside the screens. What it opens before the app is mounted shows afterwards. */
export const navigationService = {
  /** Goes back to a route that is already in the stack, and finds one of a nested navigator by its name. */
  navigate<Name extends keyof AppParamList>(name: Name, params?: AppParamList[Name]): void {
    openWhenMounted(name, () => navigationRef.dispatch(CommonActions.navigate(name, params, {pop: true})));
  },
  /** For the end of a session: nobody else is led to what was to open in it. */
  forgetAwaited: (): void => awaited.clear(),
  goBack(): void {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
  reset(state: PartialState<NavigationState>): void {
    if (navigationRef.isReady()) navigationRef.reset(state);
  },
  /** Takes the place of what lies over a map; any other screen stays below. */
  replace<Name extends keyof AppParamList>(name: Name, params?: AppParamList[Name]): void {
    openWhenMounted(name, () => {
      if (liesOverMap(navigationRef.getRootState())) navigationService.goBack();
      navigationService.navigate(name, params);
    });
  },
  getOpenRoutes: (): string[] => (navigationRef.isReady() ? getOpenRoutes(navigationRef.getRootState()) : []),
  /** Whether nothing is open that lies over the first screen of a feature, and could be lost. */
  isAtFirstScreen: (): boolean => navigationService.getOpenRoutes().length === focusedPath().length,
  getCurrentRoute: (): string => focusedPath().at(-1) ?? '',
  isCurrentStack: (name: string): boolean => focusedPath()[0] === name,
  isRouteInStack: (name: string): boolean => focusedPath().includes(name),
};
