import {useEffect, useRef} from 'react';

/** Tells when an error appears and when it is gone. One that is there at the first drawing appears then. */
export function useErrorTransition<ErrorType>(
  error: ErrorType | null | undefined,
  onAppear: (error: ErrorType) => void,
  onClear?: () => void,
): void {
  const hadError = useRef(false);
  useEffect(() => {
    if (hadError.current === !!error) return;
    hadError.current = !!error;
    if (error) onAppear(error);
    else onClear?.();
  });
}
