import {
  getActionFromState,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import {appConfig} from '../config/appConfig';
import {isPreliveStage} from '../config/stage';
import type {AppParamList} from './AppParamList';

const prefix = isPreliveStage() ? appConfig.appSchemePrefix.replace('://', 'prelive://') : appConfig.appSchemePrefix;

type DeepLinkState = PartialState<NavigationState>;

/** Nests routes: the last one gets the parameters. */
function nestRoutes(names: string[], params?: object): DeepLinkState {
  const [name, ...inner] = names as [string, ...string[]];
  return {routes: [inner.length > 0 ? {name, state: nestRoutes(inner, params)} : {name, params}]};
}

/** Leaves the worker a way back. Each of the two root stacks leaves out the first screen of the other. */
const stackAboveFirstScreen = (name: string, params?: object): DeepLinkState => ({
  routes: [{name: 'LoginScreen'}, {name: 'MainStack'}, {name, params}],
});

/** The links that open a screen. Anyone can write one, so a route takes only what is named here. */
const linkHandlers: Record<string, (query: URLSearchParams) => DeepLinkState> = {
  'bug-reporter': () => stackAboveFirstScreen('BugReporterIssueScreen'),
  'reset-password'(query) {
    const token = query.get('token');
    return stackAboveFirstScreen('ResetPasswordScreen', token === null ? undefined : {token});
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

export function getStateFromLink(path: string): DeepLinkState | undefined {
  const [name = '', query] = path.replace(/^\/+/, '').split(/\/?\?/, 2);
  return Object.hasOwn(linkHandlers, name) ? linkHandlers[name](new URLSearchParams(query)) : undefined;
}

export const linking: LinkingOptions<AppParamList> = {
  prefixes: [prefix],
  getStateFromPath: getStateFromLink,
  // Goes back to a route that is already in the stack; a second menu above the first would keep both at work.
  getActionFromState(state, options) {
    // What lies below is there while the app runs.
    const action = getActionFromState({routes: state.routes.slice(-1)}, options);
    return action?.type === 'NAVIGATE' ? {...action, payload: {...action.payload, pop: true}} : action;
  },
  // A browser's address bar and history must not keep what a route was given, such as a reset token.
  getPathFromState: () => '/',
};
