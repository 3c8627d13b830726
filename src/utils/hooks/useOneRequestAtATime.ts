import {useEffect} from 'react';

import {useSubmitOnce} from './useSubmitOnce';

/** Returns a function that sends a request and ignores further calls until that request has finished. */
export function useOneRequestAtATime<Args extends unknown[]>(isInProgress: boolean, send: (...args: Args) => void) {
  const {submitOnce, allowResubmit} = useSubmitOnce(send);
  useEffect(() => {
    if (!isInProgress) allowResubmit();
  }, [isInProgress, allowResubmit]);
  return submitOnce;
}
