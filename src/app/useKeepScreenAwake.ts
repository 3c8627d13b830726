import {activateKeepAwakeAsync, deactivateKeepAwake} from 'expo-keep-awake';
import {useEffect} from 'react';

const KEEP_AWAKE_TAG = 'app';
const ignoreError = () => undefined;

/**
 * Android forgets the wish with the window that it ends, while the library takes it for granted until it is withdrawn.
 * A browser refuses both where it cannot.
 */
export function useKeepScreenAwake(): void {
  useEffect(() => {
    void deactivateKeepAwake(KEEP_AWAKE_TAG)
      .catch(ignoreError)
      .then(() => activateKeepAwakeAsync(KEEP_AWAKE_TAG))
      .catch(ignoreError);
  }, []);
}
