import {act} from '@testing-library/react-native';

import {serverApi} from '../rdx/api/serverApi';
import {watchAppStateStartAction, watchAppStateStopAction} from '../rdx/appState/actions';
import {selectIsAppStarted} from '../rdx/appState/selectors';
import {renderHookInApp} from '../testing/renderInApp';
import {useAppBootstrap} from './useAppBootstrap';

it.each([
  ['the first start waits for the server', [], false],
  ['the app that is opened again starts at once', [watchAppStateStartAction(), watchAppStateStopAction()], true],
])('%s, and a refused version ends its work', async (_name, actions, isStarted) => {
  let answer = (_reply: {app_version_state: string}) => {};
  const opened = new Promise(resolve => (answer = resolve));
  jest.spyOn(serverApi.rentalOperationUserNoAuth, 'chargerAppOpened').mockReturnValue(opened as never);
  const {store} = renderHookInApp(useAppBootstrap, {actions});
  expect(selectIsAppStarted(store.getState())).toBe(isStarted);
  await act(async () => answer({app_version_state: 'disabled'}));
  expect(selectIsAppStarted(store.getState())).toBe(false);
});
