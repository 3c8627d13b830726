import {type DisplayableError, getErrorMessage, getErrorTitle} from './errorTitleAndMessage';

const catalogue = {
  errorTitle: 'Something went wrong',
  VEHICLE_NOT_FOUND: 'Requested vehicle does not exist',
  titles: {VEHICLE_NOT_FOUND: 'Vehicle not found'},
};
const defaultText = 'Something went wrong';

test.each<[string, DisplayableError | undefined, string, string]>([
  ['no error', undefined, '', ''],
  ['an error without any text', {}, defaultText, defaultText],
  ['its own message', new Error('Offline'), defaultText, 'Offline'],
  [
    'a known server message',
    {message: 'x', response: {message: 'VEHICLE_NOT_FOUND'}},
    'Vehicle not found',
    'Requested vehicle does not exist',
  ],
  [
    'texts of the server',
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
    defaultText,
    'value: bad form\ntype: unknown',
  ],
  ['the name of a group', {message: 'titles', response: {message: 'titles'}}, defaultText, 'titles'],
  ['the name of an inherited member', {message: 'constructor'}, defaultText, 'constructor'],
])('reads %s', (_, error, title, message) => {
  expect(getErrorTitle(error, catalogue)).toBe(title);
  expect(getErrorMessage(error, catalogue)).toBe(message);
});
