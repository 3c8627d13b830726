import {screen} from '@testing-library/react-native';

import {appStateChangedAction} from '../rdx/appState/actions';
import {nextPositionBySensorAction, positionBySensorErrorAction} from '../rdx/position/actions';
import {renderInApp} from '../testing/renderInApp';
import {AppPermissionRequests} from './AppPermissionRequests';

it('closes the location prompt when a position arrives, and keeps it closed', () => {
  const {dispatch} = renderInApp(<AppPermissionRequests />, {actions: [appStateChangedAction('active')]});
  const isPromptVisible = () => screen.queryByText(/^Enable location access/) !== null;
  dispatch(positionBySensorErrorAction('unavailable'));
  expect(isPromptVisible()).toBe(true);
  dispatch(appStateChangedAction('background'));
  expect(isPromptVisible()).toBe(true);

  const coords = {latitude: 54.7, longitude: 25.3, accuracy: 5, altitude: null, heading: null, speed: null};
  dispatch(nextPositionBySensorAction({coords, timestamp: Date.now()}));
  expect(isPromptVisible()).toBe(false);
  dispatch(appStateChangedAction('active'));
  dispatch(positionBySensorErrorAction('unavailable'));
  expect(isPromptVisible()).toBe(false);
});
