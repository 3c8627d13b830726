import isEqual from 'fast-deep-equal';
import {useCallback, useState} from 'react';

import {useLatestRef} from './useLatestRef';

/**
 * Stores the validation errors of a form. The validator returns an object with errors, or nothing if the input is
 * valid.
 */
export function useValidation<Args extends unknown[], Errors extends object>(
  validator: (...args: Args) => Errors | null | undefined | void,
) {
  const [errors, setErrors] = useState<Errors>();
  const latestValidator = useLatestRef(validator);
  const validate = useCallback(
    (...args: Args): boolean => {
      const result = latestValidator.current(...args) ?? undefined;
      setErrors(previous => (isEqual(previous, result) ? previous : result));
      return result === undefined;
    },
    [latestValidator],
  );
  return {errors, validate};
}
