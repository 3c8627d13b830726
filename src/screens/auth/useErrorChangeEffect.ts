import {useEffect, useRef} from 'react';

/** Tells of each new error, also right after another, and when none is left. One that is there at first is new. */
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
