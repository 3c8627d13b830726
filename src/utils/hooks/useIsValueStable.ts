import {useEffect, useState} from 'react';

/** Returns false for `delay` ms after each change of the value. */
export function useIsValueStable<Value extends string | number | null | undefined>(
  value: Value,
  delay: number,
): boolean {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled === value;
}
