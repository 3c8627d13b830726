import {act, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text as MockText} from 'react-native';

import {crashReporter} from '../utils/crashReporter';
import {AppContainer} from './AppContainer';

let mockIsBroken = false;
let mockRerender = () => {};
const mockUseState = useState;

jest.mock('./AppContainerFC', () => ({
  AppContainerFC: () => {
    const [renderCount, setRenderCount] = mockUseState(0);
    mockRerender = () => setRenderCount(renderCount + 1);
    // React retries a failed render once. Throw in the retry as well, so that the error reaches `AppContainer`.
    if (mockIsBroken || renderCount > 0) throw new Error('cannot draw');
    return <MockText>The app</MockText>;
  },
}));

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(crashReporter, 'captureException').mockClear();
});

it('remounts the app after an error', () => {
  render(<AppContainer />);
  act(() => mockRerender());
  expect(screen.getByText('The app')).toBeTruthy();
  expect(crashReporter.captureException).toHaveBeenCalledTimes(1);
});

it('shows the reload button if the error comes back at once', () => {
  mockIsBroken = true;
  render(<AppContainer />);
  expect(screen.getByText('Reload')).toBeTruthy();
});
