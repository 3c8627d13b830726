import {useEffect, useRef} from 'react';

/**
 * Calls `onAppear` for each new error, including one that exists on the first render. Calls `onClear` when the error is
 * gone.
 */
export function useErrorChangeEffect<ErrorType>(
  error: ErrorType | null | undefined,
  onAppear: (error: ErrorType) => void,
  onClear?: () => void,
): void {
  const previous = useRef<ErrorType | null>(null);
  useEffect(() => {
    const current = error || null;
    if (previous.current === current) return;
    previous.current = current;
    if (current) onAppear(current);
    else onClear?.();
  });
}
