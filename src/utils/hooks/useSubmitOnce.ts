import {useMemo, useRef} from 'react';

import {useLatestRef} from './useLatestRef';

/**
 * Submits a form only once. Further taps are ignored until `allowResubmit` is called, for example when the worker
 * dismisses an error. Disabling the button isn't enough, because a second tap can arrive before the next render.
 */
export function useSubmitOnce<Args extends unknown[]>(submit: (...args: Args) => void) {
  const latestSubmit = useLatestRef(submit);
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
      /** Use this to block other actions after submitting, such as canceling. */
      isSubmitted: () => isSubmitted.current,
    }),
    [latestSubmit],
  );
}
