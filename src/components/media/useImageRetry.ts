import {useCallback, useRef, useState} from 'react';

import {useUnmount} from '../../utils/hooks/useUnmount';

interface ImageRetryOptions {
  isEnabled?: boolean;
  maxRetries?: number;
  retryDelay?: number;
}

/** Reloads an image after an error. Use `retryCount` as the image's `key`, so that each retry mounts a new image. */
export function useImageRetry({isEnabled = true, maxRetries = 3, retryDelay = 1000}: ImageRetryOptions = {}) {
  const [retryCount, setRetryCount] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useUnmount(() => clearTimeout(timer.current));
  const handleError = useCallback(() => {
    if (!isEnabled || retryCount >= maxRetries) return;
    clearTimeout(timer.current);
    const retry = () => setRetryCount(count => count + 1);
    if (retryDelay > 0) timer.current = setTimeout(retry, retryDelay);
    else retry();
  }, [isEnabled, maxRetries, retryCount, retryDelay]);
  return {handleError, retryCount};
}
