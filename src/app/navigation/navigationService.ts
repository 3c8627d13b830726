import {CommonActions, type NavigationState, type PartialState} from '@react-navigation/native';

import type {AppParamList} from './AppParamList';
import {navigationRef} from './navigationRef';

type AnyState = NavigationState | PartialState<NavigationState>;

/** The focused routes from the root to the deepest. */
export function getFocusedPath(state: AnyState | undefined): string[] {
  const route = state?.routes[state.index ?? -1];
  return route ? [route.name, ...getFocusedPath(route.state)] : [];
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

/** Navigation for code outside the screens. Before the container is mounted nothing happens. */
export const navigationService = {
  /** Goes back to a route that is already in the stack, and finds one of a nested navigator by its name. */
  navigate<Name extends keyof AppParamList>(name: Name, params?: AppParamList[Name]): void {
    if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params, {pop: true}));
  },
  goBack(): void {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },
  reset(state: PartialState<NavigationState>): void {
    if (navigationRef.isReady()) navigationRef.reset(state);
  },
  /** Takes the place of what lies over a map; any other screen stays below. */
  replace<Name extends keyof AppParamList>(name: Name, params?: AppParamList[Name]): void {
    if (navigationRef.isReady() && liesOverMap(navigationRef.getRootState())) navigationService.goBack();
    navigationService.navigate(name, params);
  },
  getCurrentRoute: (): string => focusedPath().at(-1) ?? '',
  isCurrentStack: (name: string): boolean => focusedPath()[0] === name,
  isRouteInStack: (name: string): boolean => focusedPath().includes(name),
};
