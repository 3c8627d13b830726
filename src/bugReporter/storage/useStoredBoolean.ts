import {useState} from 'react';

import {bugReporterStorage} from './bugReporterStorage';

/** Boolean that is saved on the device. The saved value is read once, on the first render. */
export function useStoredBoolean(key: string, defaultValue: boolean) {
  const [value, setValue] = useState(() => {
    const stored = bugReporterStorage.get(key);
    return stored === undefined ? defaultValue : stored === 'true';
  });
  const store = (newValue: boolean) => {
    bugReporterStorage.set(key, String(newValue));
    setValue(newValue);
  };
  return [value, store] as const;
}
