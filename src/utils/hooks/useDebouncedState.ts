import {useState} from 'react';

import {useDebounce} from './useDebounce';

export function useDebouncedState<Value>(initial: Value, delay: number) {
  const [value, setValue] = useState(initial);
  const [debouncedValue, setDebouncedValue] = useState(initial);
  useDebounce(() => setDebouncedValue(() => value), delay, [value]);
  return {value, setValue, debouncedValue};
}
