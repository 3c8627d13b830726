import {act, render} from '@testing-library/react-native';

import {backButton} from '../../platform/backButton';
import {permissions} from '../../platform/permissions';
import {PortalProvider} from '../dialogs/PortalProvider';
import {PhotoCamera} from './PhotoCamera';
import {useLaunchCamera} from './useLaunchCamera';

jest.mock('../../platform/permissions', () => ({permissions: {requestCameraPermission: jest.fn()}}));
jest.mock('./PhotoCamera', () => ({PhotoCamera: jest.fn(() => null)}));

const camera = jest.mocked(PhotoCamera);
const requestPermission = jest.mocked(permissions.requestCameraPermission);
let removeBackHandler: jest.Mock;
let launcher: ReturnType<typeof useLaunchCamera>;

function Caller() {
  launcher = useLaunchCamera({getFileName: () => 'name.jpg'});
  return null;
}

const draw = (isCallerThere: boolean) => <PortalProvider>{isCallerThere && <Caller />}</PortalProvider>;

beforeEach(() => {
  camera.mockClear();
  requestPermission.mockResolvedValue('granted');
  removeBackHandler = jest.fn();
  jest.spyOn(backButton, 'addHandler').mockReset().mockReturnValue(removeBackHandler);
});

async function launch() {
  const answer = launcher.launchCamera();
  // The answer may be a refusal that the test looks at later.
  answer.catch(() => undefined);
  await act(async () => undefined);
  return {answer};
}

const photo = {assets: [{uri: '/a.jpg', fileName: 'name.jpg'}]};

it('refuses a second launch, while the first goes on to its photo', async () => {
  render(draw(true));
  const first = await launch();
  const second = await launch();
  await expect(second.answer).rejects.toThrow('already open');
  expect(removeBackHandler).not.toHaveBeenCalled();
  await act(async () => camera.mock.lastCall![0].onTakePicture('/a.jpg'));
  await expect(first.answer).resolves.toEqual(photo);
  expect(removeBackHandler).toHaveBeenCalledTimes(1);
  expect((await launch()).answer).toBeInstanceOf(Promise);
});

it.each([
  ['with the camera open', false],
  ['while the permission is asked for', true],
])('ends with a caller that goes away %s', async (_when, isAsking) => {
  let permit = (_status: string) => {};
  if (isAsking) requestPermission.mockReturnValue(new Promise(resolve => (permit = resolve)));
  const {rerender, toJSON} = render(draw(true));
  const {answer} = await launch();
  expect(toJSON() === null).toBe(isAsking);
  rerender(draw(false));
  await act(async () => permit('granted'));
  await expect(answer).resolves.toEqual({assets: []});
  expect(toJSON()).toBeNull();
  expect(removeBackHandler).toHaveBeenCalledTimes(isAsking ? 0 : 1);
});

it('shows nothing without the permission', async () => {
  requestPermission.mockResolvedValue('blocked');
  const {toJSON} = render(draw(true));
  await expect((await launch()).answer).rejects.toThrow('Permission denied');
  expect(toJSON()).toBeNull();
});
