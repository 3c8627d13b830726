import {useState} from 'react';

/** Returns the last defined value. This way, an element can keep showing its content while it slides out. */
export function useLastDefinedValue<Value extends string | number | object>(value?: Value | null): Value | undefined {
  const [last, setLast] = useState(value ?? undefined);
  if (value != null && value !== last) setLast(value);
  return value ?? last;
}
