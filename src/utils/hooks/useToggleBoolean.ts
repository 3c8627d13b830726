import {useMemo, useState} from 'react';

export function useToggleBoolean(initial: boolean) {
  const [isTrue, setValue] = useState(initial);
  const setters = useMemo(
    () => ({
      setTrue: () => setValue(true),
      setFalse: () => setValue(false),
      toggle: () => setValue(value => !value),
    }),
    [],
  );
  return {isTrue, setValue, ...setters};
}
