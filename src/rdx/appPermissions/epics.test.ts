import {permissions} from '../../platform/permissions';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import {requestLocationPermissionAction} from './actions';
import {appPermissionsEpics} from './epics';

jest.mock('../../platform/permissions', () => ({permissions: {requestLocationPermission: jest.fn()}}));

it.each([
  ['never requested', 'unavailable', {}, 'granted', 1],
  ['denied earlier', 'denied', {}, 'denied', 0],
  ['denied earlier, but forced', 'denied', {force: true}, 'granted', 1],
])('requests a permission from the platform only if necessary: %s', (_name, stored, options, response, questions) => {
  jest.mocked(permissions.requestLocationPermission).mockClear();
  runEpicMarbles(({hot, cold, run, expectObservable, flush}) => {
    jest.mocked(permissions.requestLocationPermission).mockReturnValue(cold('(g|)', {g: 'granted'}) as never);
    const output = run(appPermissionsEpics, hot('r', {r: requestLocationPermissionAction.request(options)}), {
      appPermissions: {
        locationPermissionStatus: stored,
        bluetoothPermissionStatus: 'unavailable',
        transparencyPermissionStatus: 'unavailable',
      },
    });
    expectObservable(output).toBe('s', {s: requestLocationPermissionAction.success(response)});
    flush();
    expect(permissions.requestLocationPermission).toHaveBeenCalledTimes(questions);
  });
});
