import {act, renderHook} from '@testing-library/react-native';

import {useValidation} from './useValidation';

test('keeps the same object for equal errors, and clears it for valid input', () => {
  const {result} = renderHook(() => useValidation((name: string) => (name ? undefined : {name: 'missing'})));
  const validate = (name: string) => {
    let isValid: boolean | undefined;
    act(() => {
      isValid = result.current.validate(name);
    });
    return isValid;
  };

  expect(validate('')).toBe(false);
  const firstErrors = result.current.errors;
  expect(firstErrors).toEqual({name: 'missing'});
  expect(validate('')).toBe(false);
  expect(result.current.errors).toBe(firstErrors);

  expect(validate('Ana')).toBe(true);
  expect(result.current.errors).toBeUndefined();
});
