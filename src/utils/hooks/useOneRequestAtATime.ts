import {useEffect} from 'react';

import {useSubmitOnce} from './useSubmitOnce';

/** Sends a request once and, when it is over, once again. */
export function useOneRequestAtATime<Args extends unknown[]>(isInProgress: boolean, send: (...args: Args) => void) {
  const {submitOnce, allowResubmit} = useSubmitOnce(send);
  useEffect(() => {
    if (!isInProgress) allowResubmit();
  }, [isInProgress, allowResubmit]);
  return submitOnce;
}
