import {
  getActionFromState,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import {getInitialURL, getLinkingURL} from 'expo-linking';

import {appConfig} from '../config/appConfig';
import {isPreliveStage} from '../config/stage';
import type {AppParamList} from './AppParamList';

const prefix = isPreliveStage() ? appConfig.appSchemePrefix.replace('://', 'prelive://') : appConfig.appSchemePrefix;

type DeepLinkNavigationState = PartialState<NavigationState>;

/** Nests each route inside the previous one. Only the innermost route receives the parameters. */
function nestRoutes(names: string[], params?: object): DeepLinkNavigationState {
  const [name, ...inner] = names as [string, ...string[]];
  return {routes: [inner.length > 0 ? {name, state: nestRoutes(inner, params)} : {name, params}]};
}

/**
 * Returns a state with a screen on top of the app's first screen, so that the worker can go back. The first screen is
 * "LoginScreen" or "MainStack", depending on whether the worker is logged in. The state can list both, because the root
 * stack ignores routes that it doesn't have.
 */
const createStateWithScreenOnTop = (name: string, params?: object): DeepLinkNavigationState => ({
  routes: [{name: 'LoginScreen'}, {name: 'MainStack'}, {name, params}],
});

/**
 * Keyed by the path of the deep link. Each function returns the screens that the link opens. Anyone can create such a
 * link, so pick the expected parameters one by one instead of passing on the whole query.
 */
const deepLinkStateCreators: Record<string, (query: URLSearchParams) => DeepLinkNavigationState> = {
  'bug-reporter': () => createStateWithScreenOnTop('BugReporterIssueScreen'),
  'reset-password'(query) {
    const token = query.get('token');
    return createStateWithScreenOnTop('ResetPasswordScreen', token === null ? undefined : {token});
  },
  collection(query) {
    const openFilters = query.get('openFilters');
    const tasks = query.get('filterTasks');
    const maxAge = query.get('filterTaskMaxAge');
    return nestRoutes(['MainStack', 'CollectionStack', 'CollectionMapScreen'], {
      ...(openFilters !== null && {openFilters}),
      ...(tasks !== null && {filterTasks: tasks.split(',')}),
      ...(maxAge !== null && {filterTaskMaxAge: parseInt(maxAge, 10) || 0}),
    });
  },
};

export function getNavigationStateFromLink(path: string): DeepLinkNavigationState | undefined {
  const [name = '', query] = path.replace(/^\/+/, '').split(/\/?\?/, 2);
  return Object.hasOwn(deepLinkStateCreators, name)
    ? deepLinkStateCreators[name](new URLSearchParams(query))
    : undefined;
}

export const linkingOptions: LinkingOptions<AppParamList> = {
  prefixes: [prefix],
  // After the app has restarted itself, `getInitialURL` still returns the link that started it the first time. But
  // `getLinkingURL` returns null, because `otaUpdates.reload` clears that URL. So the link doesn't open again.
  getInitialURL: async () => getLinkingURL() && getInitialURL(),
  getStateFromPath: getNavigationStateFromLink,
  // If the route is already in the stack, return to it. Otherwise, a second menu would open on top of the first, and
  // both would keep running.
  getActionFromState(state, options) {
    // Only open the last route, because the first screen is already open while the app is running.
    const action = getActionFromState({routes: state.routes.slice(-1)}, options);
    return action?.type === 'NAVIGATE' ? {...action, payload: {...action.payload, pop: true}} : action;
  },
  // Keeps parameters, such as the password reset token, out of the browser's address bar and history.
  getPathFromState: () => '/',
};
