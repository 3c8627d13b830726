import {useEffect} from 'react';

import {useSubmitOnce} from './useSubmitOnce';

/** Sends a request once and, when it is over, once again. */
export function useRequestOnce<Args extends unknown[]>(isInProgress: boolean, send: (...args: Args) => void) {
  const {submitOnce, allowAgain} = useSubmitOnce(send);
  useEffect(() => {
    if (!isInProgress) allowAgain();
  }, [isInProgress, allowAgain]);
  return submitOnce;
}
