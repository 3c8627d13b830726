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

type LinkedState = PartialState<NavigationState>;

/** Nests routes: the last one gets the parameters. */
function nest(names: string[], params?: object): LinkedState {
  const [name, ...inner] = names as [string, ...string[]];
  return {routes: [inner.length > 0 ? {name, state: nest(inner, params)} : {name, params}]};
}

/** Leaves the worker a way back. Each of the two root stacks leaves out the first screen of the other. */
const aboveFirstScreen = (name: string, params?: object): LinkedState => ({
  routes: [{name: 'LoginScreen'}, {name: 'MainStack'}, {name, params}],
});

/** The links that open a screen. Anyone can write one, so a route takes only what is named here. */
const links: Record<string, (query: URLSearchParams) => LinkedState> = {
  'bug-reporter': () => aboveFirstScreen('BugReporterIssueScreen'),
  'reset-password'(query) {
    const token = query.get('token');
    return aboveFirstScreen('ResetPasswordScreen', token === null ? undefined : {token});
  },
  collection(query) {
    const openFilters = query.get('openFilters');
    const tasks = query.get('filterTasks');
    const maxAge = query.get('filterTaskMaxAge');
    return nest(['MainStack', 'CollectionStack', 'CollectionMapScreen'], {
      ...(openFilters !== null && {openFilters}),
      ...(tasks !== null && {filterTasks: tasks.split(',')}),
      ...(maxAge !== null && {filterTaskMaxAge: parseInt(maxAge, 10) || 0}),
    });
  },
};

export function getStateFromLink(path: string): LinkedState | undefined {
  const [name = '', query] = path.replace(/^\/+/, '').split(/\/?\?/, 2);
  return Object.hasOwn(links, name) ? links[name](new URLSearchParams(query)) : undefined;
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
