import {getErrorType, instantiateErrorResponse, isAreaNotServicedCode} from './ErrorResponse';

test('returns the severity of an error', () => {
  const warning = {response: {code: 900, message: 'M', error_data: {type: 'warning'}}};
  expect([undefined, new Error('x'), {response: {code: 1}}, warning].map(getErrorType)).toEqual([
    'error',
    'error',
    'error',
    'warning',
  ]);
});

test('matches error codes only as numbers', () => {
  expect([800, '800', undefined].map(isAreaNotServicedCode)).toEqual([true, false, false]);
});

test('treats a warning without error data as an error', () => {
  const error = instantiateErrorResponse({code: 0, message: 'M'});
  expect(error.response).toEqual({code: 0, message: 'M', error_data: {}});
  expect(getErrorType(error)).toBe('error');
});
