import {act, render} from '@testing-library/react-native';

import {backButton} from '../../platform/backButton';
import {permissions} from '../../platform/permissions';
import {PortalProvider} from '../dialogs/PortalProvider';
import {PhotoCamera} from './PhotoCamera';
import {useLaunchCamera} from './useLaunchCamera';

jest.mock('../../platform/permissions', () => ({permissions: {requestCameraPermission: jest.fn()}}));
jest.mock('./PhotoCamera', () => ({PhotoCamera: jest.fn(() => null)}));

const camera = jest.mocked(PhotoCamera);
const requestCameraPermission = jest.mocked(permissions.requestCameraPermission);
let removeBackHandler: jest.Mock;
let launcher: ReturnType<typeof useLaunchCamera>;

function CameraCaller() {
  launcher = useLaunchCamera({getFileName: () => 'name.jpg'});
  return null;
}

const createAppWithCameraLauncher = (isCallerThere: boolean) => (
  <PortalProvider>{isCallerThere && <CameraCaller />}</PortalProvider>
);

beforeEach(() => {
  camera.mockClear();
  requestCameraPermission.mockResolvedValue('granted');
  removeBackHandler = jest.fn();
  jest.spyOn(backButton, 'addHandler').mockReset().mockReturnValue(removeBackHandler);
});

async function callLaunchCamera() {
  const result = launcher.launchCamera();
  // Some tests only check for a rejection later. Without this handler, Node would report it as unhandled.
  result.catch(() => undefined);
  await act(async () => undefined);
  return {result};
}

const photo = {assets: [{uri: '/a.jpg', fileName: 'name.jpg'}]};

it('ignores a second launch, but still returns the photo of the first', async () => {
  render(createAppWithCameraLauncher(true));
  const first = await callLaunchCamera();
  const second = await callLaunchCamera();
  await expect(second.result).resolves.toEqual({assets: []});
  expect(removeBackHandler).not.toHaveBeenCalled();
  await act(async () => camera.mock.lastCall![0].onTakePicture('/a.jpg'));
  await expect(first.result).resolves.toEqual(photo);
  expect(removeBackHandler).toHaveBeenCalledTimes(1);
  expect((await callLaunchCamera()).result).toBeInstanceOf(Promise);
});

it.each([
  ['while the camera is open', false],
  ['while the permission is being requested', true],
])('returns no photo if the caller unmounts %s', async (_when, isAsking) => {
  let permit = (_status: string) => {};
  if (isAsking) requestCameraPermission.mockReturnValue(new Promise(resolve => (permit = resolve)));
  const {rerender, toJSON} = render(createAppWithCameraLauncher(true));
  const {result} = await callLaunchCamera();
  expect(toJSON() === null).toBe(isAsking);
  rerender(createAppWithCameraLauncher(false));
  await act(async () => permit('granted'));
  await expect(result).resolves.toEqual({assets: []});
  expect(toJSON()).toBeNull();
  expect(removeBackHandler).toHaveBeenCalledTimes(isAsking ? 0 : 1);
});

it('does not open the camera without the permission', async () => {
  requestCameraPermission.mockResolvedValue('blocked');
  const {toJSON} = render(createAppWithCameraLauncher(true));
  await expect((await callLaunchCamera()).result).rejects.toThrow('Permission denied');
  expect(toJSON()).toBeNull();
});
