import {useMemo, useRef} from 'react';

import {useLatest} from './useLatest';

/**
 * Sends a form once: further presses do nothing until `allowAgain`, for example when its error is dismissed.
 * A second tap can come before the next drawing, so no property of the button would stop it.
 */
export function useSubmitOnce<Args extends unknown[]>(submit: (...args: Args) => void) {
  const latestSubmit = useLatest(submit);
  const isSubmitted = useRef(false);
  return useMemo(
    () => ({
      submitOnce: (...args: Args) => {
        if (isSubmitted.current) return;
        isSubmitted.current = true;
        latestSubmit.current(...args);
      },
      allowResubmit: () => {
        isSubmitted.current = false;
      },
      /** For what must not happen meanwhile, such as a cancel. */
      isSubmitted: () => isSubmitted.current,
    }),
    [latestSubmit],
  );
}
