import {activateKeepAwakeAsync, deactivateKeepAwake} from 'expo-keep-awake';
import {useEffect} from 'react';

const TAG = 'app';
const ignore = () => undefined;

/**
 * Android forgets the wish with the window that it ends, while the library takes it for granted until it is withdrawn.
 * A browser refuses both where it cannot.
 */
export function useScreenKeptAwake(): void {
  useEffect(() => {
    void deactivateKeepAwake(TAG)
      .catch(ignore)
      .then(() => activateKeepAwakeAsync(TAG))
      .catch(ignore);
  }, []);
}
