import {useIsFocused} from '@react-navigation/native';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {Gesture} from 'react-native-gesture-handler';
import {fireGestureHandler} from 'react-native-gesture-handler/jest-utils';

import {navigationService} from '../../app/navigation/navigationService';
import {CameraView} from '../../platform/camera/CameraView';
import {appStateChangedAction} from '../../rdx/appState/actions';
import {toggleFlashLightAction} from '../../rdx/camera/actions';
import {renderInApp} from '../../testing/renderInApp';
import {QrScanner} from './QrScanner';
import {QrScannerProvider, type QrScannerProviderProps} from './QrScannerProvider';
import {ZoomControls} from './ZoomControls';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));
jest.mock('../../platform/camera/CameraView', () => ({CameraView: jest.fn(() => null)}));
jest.mock('../../platform/camera/hasBackCamera', () => ({hasBackCamera: jest.fn(async () => true)}));
jest.mock('./QrScannerMask', () => ({QrScannerMask: () => null}));

const {hasBackCamera} = jest.requireMock('../../platform/camera/hasBackCamera');
const camera = jest.mocked(CameraView);

// The window in tests is 750 × 1334, so the cutout spans 120 to 630 horizontally and 412 to 922 vertically.
const boundsInsideCutout = {left: 120, right: 630, top: 412, bottom: 922};

async function renderScanner(props: Partial<QrScannerProviderProps> = {}) {
  const onIdentifierDataReceived = jest.fn();
  const createScanner = (changed: Partial<QrScannerProviderProps> = {}) => (
    <QrScannerProvider onIdentifierDataReceived={onIdentifierDataReceived} {...props} {...changed}>
      <QrScanner />
      <ZoomControls />
    </QrScannerProvider>
  );
  const {rerender, unmount, dispatch} = renderInApp(createScanner(), {actions: [appStateChangedAction('active')]});
  await act(async () => undefined);
  return {
    dispatch,
    unmount,
    update: (changed: Partial<QrScannerProviderProps>) => rerender(createScanner(changed)),
    read: (data: string, boundingBox = boundsInsideCutout) =>
      act(() => camera.mock.lastCall![0].onCodesRead!([{data, boundingBox}])),
    reported: () => onIdentifierDataReceived.mock.calls.map(([data]) => data.vehicleHandle.value),
    onIdentifierDataReceived,
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  camera.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['https://example.com/vehicles/111-222', ['111-222']],
  [' 111-222 ', ['111-222']],
  ['HTTPS://EXAMPLE.COM/111', ['HTTPS://EXAMPLE.COM/111']],
  ['https://example.com/', []],
  ['  ', []],
])('scanning the text %p reports %p', async (text, expected) => {
  const {read, reported} = await renderScanner();
  read(text);
  expect(reported()).toEqual(expected);
});

test('reports the scanned text unchanged if links are not expected', async () => {
  const {read, reported} = await renderScanner({isMaybeURL: false});
  read(' http/1 ');
  expect(reported()).toEqual([' http/1 ']);
});

test.each([
  ['111-222', {}, 'uuid'],
  ['111222', {}, 'uuid'],
  ['LMR00000000000011', {}, 'frame_vin'],
  ['LMR00000000000011', {isFrameVINAllowed: false}, 'uuid'],
])('recognizes whether the scanned code %p is a frame number (%j)', async (value, props, type) => {
  const {read, onIdentifierDataReceived} = await renderScanner(props);
  read(value);
  expect(onIdentifierDataReceived).toHaveBeenCalledWith({byScanner: true, vehicleHandle: {type, value}});
});

test.each(['left', 'right', 'top', 'bottom'] as const)('ignores a code that crosses the %s edge', async side => {
  const {read, reported} = await renderScanner();
  read('A', {...boundsInsideCutout, [side]: boundsInsideCutout[side] + (side === 'left' || side === 'top' ? -1 : 1)});
  read('B');
  expect(reported()).toEqual(['B']);
});

test('ignores codes while the menu covers the scanner', async () => {
  const {read, reported} = await renderScanner();
  const isMenuOpen = jest.spyOn(navigationService, 'isMenuOpen').mockReturnValueOnce(true);
  read('A');
  expect(reported()).toEqual([]);
  read('A');
  expect(reported()).toEqual(['A']);
  isMenuOpen.mockRestore();
});

test('ignores repeats of the last code for three seconds', async () => {
  const {read, reported} = await renderScanner();
  for (const text of ['A', 'A', 'B', 'A']) read(text);
  expect(reported()).toEqual(['A', 'B', 'A']);
  act(() => jest.advanceTimersByTime(2999));
  read('A');
  expect(reported()).toHaveLength(3);
  act(() => jest.advanceTimersByTime(1));
  read('A');
  expect(reported()).toHaveLength(4);
});

test.each([
  ['while paused', {isScannerEnabled: false}],
  ['while another screen covers the scanner', {}],
])('ignores repeats of the last code %s and for three seconds after', async (when, changed) => {
  const {read, reported, update} = await renderScanner();
  read('A');
  jest.mocked(useIsFocused).mockReturnValue(when === 'while paused');
  update(changed);
  act(() => jest.advanceTimersByTime(10_000));
  jest.mocked(useIsFocused).mockReturnValue(true);
  update({isScannerEnabled: true});
  act(() => jest.advanceTimersByTime(2999));
  read('A');
  expect(reported()).toEqual(['A']);
  read('B');
  act(() => jest.advanceTimersByTime(3000));
  read('A');
  expect(reported()).toEqual(['A', 'B', 'A']);
});

test('ignores finished codes until they have been out of view for five seconds of scanning', async () => {
  const {read, reported, update} = await renderScanner({isCodeFinished: code => code !== 'new'});
  const readAfter = (ms: number, ...codes: string[]) => {
    act(() => jest.advanceTimersByTime(ms));
    codes.forEach(code => read(`https://example.com/${code}`));
  };
  readAfter(0, 'A', 'B', 'new');
  expect(reported()).toEqual(['A', 'B', 'new']);
  for (let i = 0; i < 4; i++) readAfter(4000, 'A', 'B');
  update({isCovered: true});
  readAfter(60_000);
  update({isCovered: false});
  readAfter(4000, 'A', 'B', 'new');
  expect(reported()).toEqual(['A', 'B', 'new', 'new']);
  readAfter(4000, 'B');
  readAfter(1000, 'A', 'B');
  expect(reported()).toEqual(['A', 'B', 'new', 'new', 'A']);
});

test('ignores a finished code that is still in view when the next scanner opens within a minute', async () => {
  const readWithNewScanner = async () => {
    const {read, reported, unmount} = await renderScanner({isCodeFinished: () => true});
    read('label');
    unmount();
    return reported();
  };
  expect(await readWithNewScanner()).toEqual(['label']);
  jest.advanceTimersByTime(60_000);
  expect(await readWithNewScanner()).toEqual([]);
  jest.advanceTimersByTime(60_001);
  expect(await readWithNewScanner()).toEqual(['label']);
});

test('keeps the camera and torch on while paused, but not in the background, behind another screen or under a sheet', async () => {
  const {dispatch, update} = await renderScanner();
  dispatch(toggleFlashLightAction());
  const isRunningWithTorch = (changed = {}) => {
    camera.mockClear();
    update(changed);
    return camera.mock.lastCall?.[0].isTorchOn;
  };
  expect(isRunningWithTorch()).toBe(true);
  expect(isRunningWithTorch({isScannerEnabled: false})).toBe(true);
  expect(isRunningWithTorch({isCovered: true})).toBeUndefined();
  dispatch(appStateChangedAction('background'));
  expect(isRunningWithTorch()).toBeUndefined();
  dispatch(appStateChangedAction('active'));
  jest.mocked(useIsFocused).mockReturnValue(false);
  expect(isRunningWithTorch()).toBeUndefined();
  jest.mocked(useIsFocused).mockReturnValue(true);
  expect(isRunningWithTorch()).toBe(true);
});

test('each zoom button sets its zoom, even after a pinch', async () => {
  const createPinch = jest.spyOn(Gesture, 'Pinch');
  await renderScanner();
  const pinch = (scale: number) =>
    act(() => fireGestureHandler(createPinch.mock.results[0]!.value, [{scale: 1}, {scale}, {scale}]));
  const getZoom = () => camera.mock.lastCall![0].zoom;
  pinch(2.5);
  expect(getZoom()).toBe(2.5);
  fireEvent.press(screen.getByText('1'));
  expect(getZoom()).toBe(1);
  fireEvent.press(screen.getByText('2'));
  pinch(1.25);
  expect(getZoom()).toBe(2.5);
  fireEvent.press(screen.getByText('3'));
  fireEvent.press(screen.getByText('2'));
  expect(getZoom()).toBe(2);
});

test('shows a message on devices without a back camera', async () => {
  hasBackCamera.mockResolvedValueOnce(false);
  await renderScanner();
  expect(screen.getByText('No camera available')).toBeTruthy();
});
