import {activateKeepAwakeAsync, deactivateKeepAwake} from 'expo-keep-awake';
import {useEffect} from 'react';

const KEEP_AWAKE_TAG = 'app';
const ignoreError = () => undefined;

/**
 * Keeps the screen on while the app is open. Android drops this setting when the app's window closes, but the library
 * still considers it active and would ignore another activation. So this hook deactivates the setting first. Errors are
 * ignored, because some browsers don't support this feature.
 */
export function useKeepScreenAwake(): void {
  useEffect(() => {
    void deactivateKeepAwake(KEEP_AWAKE_TAG)
      .catch(ignoreError)
      .then(() => activateKeepAwakeAsync(KEEP_AWAKE_TAG))
      .catch(ignoreError);
  }, []);
}
