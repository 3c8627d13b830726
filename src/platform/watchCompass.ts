import {watchHeadingAsync} from 'expo-location';

import type {WatchCompass} from './watchCompass.types';

const headingListeners = new Set<(degrees: number) => void>();
let stopHeadingWatch = () => {};

function startHeadingWatch(): () => void {
  const watch = watchHeadingAsync(({trueHeading, magHeading}) =>
    headingListeners.forEach(listener => listener(trueHeading >= 0 ? trueHeading : magHeading)),
  );
  // This fails if the phone has no compass or the permission is missing. In that case, the app shows no heading.
  watch.catch(() => undefined);
  return () => {
    watch.then(
      subscription => subscription.remove(),
      () => undefined,
    );
  };
}

/**
 * All callers share one watch. If there were several, Android would only update the newest one, and stop the compass
 * when that one ended.
 */
export const watchCompass: WatchCompass = onHeading => {
  // Wrap the callback, so that the same function can be registered twice.
  const listener = (degrees: number) => onHeading(degrees);
  if (headingListeners.size === 0) stopHeadingWatch = startHeadingWatch();
  headingListeners.add(listener);
  return () => {
    if (headingListeners.delete(listener) && headingListeners.size === 0) stopHeadingWatch();
  };
};
