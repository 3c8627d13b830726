import {useState} from 'react';

/** What slides out goes on showing the value that it came for. */
export function useLastDefined<Value extends string | number | object>(value?: Value | null): Value | undefined {
  const [last, setLast] = useState(value ?? undefined);
  if (value != null && value !== last) setLast(value);
  return value ?? last;
}
