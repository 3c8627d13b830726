import {type DisplayableError, getErrorMessage, getErrorTitle} from './errorTitleAndMessage';

const catalogue = {
  errorTitle: 'Something went wrong',
  VEHICLE_NOT_FOUND: 'Requested vehicle does not exist',
  titles: {VEHICLE_NOT_FOUND: 'Vehicle not found'},
};
const defaultErrorText = 'Something went wrong';

test.each<[string, DisplayableError | undefined, string, string]>([
  ['no error', undefined, '', ''],
  ['an error without any text', {}, defaultErrorText, defaultErrorText],
  ['an error with a message', new Error('Offline'), defaultErrorText, 'Offline'],
  [
    'a known server message',
    {message: 'x', response: {message: 'VEHICLE_NOT_FOUND'}},
    'Vehicle not found',
    'Requested vehicle does not exist',
  ],
  [
    'a title and text from the server',
    {response: {message: 'VEHICLE_NOT_FOUND', error_data: {title: 'Gone', text: 'Look elsewhere'}}},
    'Gone',
    'Look elsewhere',
  ],
  [
    'validation errors',
    {
      message: 'ValidationError',
      validatorResults: [
        {property: 'value', error: 'bad form'},
        {property: 'type', error: 'unknown'},
      ],
    },
    defaultErrorText,
    'value: bad form\ntype: unknown',
  ],
  [
    'a message that matches a nested group',
    {message: 'titles', response: {message: 'titles'}},
    defaultErrorText,
    'titles',
  ],
  ['a message that matches an inherited property', {message: 'constructor'}, defaultErrorText, 'constructor'],
])('returns the title and message for %s', (_, error, title, message) => {
  expect(getErrorTitle(error, catalogue)).toBe(title);
  expect(getErrorMessage(error, catalogue)).toBe(message);
});
