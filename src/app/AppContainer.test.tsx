import {render, screen} from '@testing-library/react-native';
import {Text as MockText} from 'react-native';

import {crashReporter} from '../utils/crashReporter';
import {AppContainer} from './AppContainer';

let mockFailures = 0;

jest.mock('./AppContainerFC', () => ({
  AppContainerFC: () => {
    if (mockFailures > 0) throw new Error('cannot draw');
    return <MockText>The app</MockText>;
  },
}));

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(crashReporter, 'captureException').mockImplementation(() => {
    mockFailures -= 1;
  });
});

it.each([
  ['draws once more after an error', 1, 'The app'],
  ['offers a reload when the error comes back', 2, 'Reload'],
])('%s', (_name, failures, text) => {
  mockFailures = failures;
  render(<AppContainer />);
  expect(screen.getByText(text)).toBeTruthy();
  expect(crashReporter.captureException).toHaveBeenCalledTimes(failures);
  jest.clearAllMocks();
});
