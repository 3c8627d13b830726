import {act} from '@testing-library/react-native';

import {serverApi} from '../rdx/api/serverApi';
import {watchAppStateStartAction, watchAppStateStopAction} from '../rdx/appState/actions';
import {selectIsAppStarted} from '../rdx/appState/selectors';
import {getChargerConfigurationAsync, getTasksNavigationConfigurationAsyncAction} from '../rdx/charger/actions';
import {CredentialsAuthActions} from '../session/CredentialsAuthActions';
import {SessionActions} from '../session/SessionActions';
import {SessionType} from '../session/SessionType';
import {renderHookInApp} from '../testing/renderInApp';
import {useAppBootstrap} from './useAppBootstrap';

const previousAppRunActions = [watchAppStateStartAction(), watchAppStateStopAction()];

it.each([
  ['waits for the server on the first start', [], false],
  ['starts immediately when the app is reopened', previousAppRunActions, true],
])('%s, and stops if the server rejects the app version', async (_name, actions, isStarted) => {
  let resolveResponse = (_response: {app_version_state: string}) => {};
  const appOpenedResponse = new Promise(resolve => (resolveResponse = resolve));
  jest.spyOn(serverApi.rentalOperationUserNoAuth, 'chargerAppOpened').mockReturnValue(appOpenedResponse as never);
  const {store} = renderHookInApp(useAppBootstrap, {actions});
  expect(selectIsAppStarted(store.getState())).toBe(isStarted);
  await act(async () => resolveResponse({app_version_state: 'disabled'}));
  expect(selectIsAppStarted(store.getState())).toBe(false);
});

const loginActions = [
  SessionActions.setSessionType({type: SessionType.credentials}),
  CredentialsAuthActions.authenticateAsync.success({refreshToken: 'r', accessToken: 'a'}),
];

it.each([
  [
    'requests the tasks navigation when the app is reopened',
    [...loginActions, getChargerConfigurationAsync.request()],
    1,
  ],
  [
    'does not request the tasks navigation when the app is reopened while logged out',
    [getChargerConfigurationAsync.request()],
    0,
  ],
  ['does not request the tasks navigation in a new process', loginActions, 0],
])('%s', async (_name, actions, count) => {
  jest.spyOn(serverApi.rentalOperationUserNoAuth, 'chargerAppOpened').mockResolvedValue({} as never);
  const {dispatched} = renderHookInApp(useAppBootstrap, {actions});
  await act(async () => {});
  expect(dispatched).toContainEqual(SessionActions.restoreSessionAsync.request());
  expect(dispatched.filter(getTasksNavigationConfigurationAsyncAction.request.match)).toHaveLength(count);
});
