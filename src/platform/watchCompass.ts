import {watchHeadingAsync} from 'expo-location';

import type {WatchCompass} from './watchCompass.types';

const headingListeners = new Set<(degrees: number) => void>();
let stopHeadingWatch = () => {};

function startHeadingWatch(): () => void {
  const watch = watchHeadingAsync(({trueHeading, magHeading}) =>
    headingListeners.forEach(listener => listener(trueHeading >= 0 ? trueHeading : magHeading)),
  );
  // A phone without a compass, or without the permission, shows no heading.
  watch.catch(() => undefined);
  return () => {
    watch.then(
      subscription => subscription.remove(),
      () => undefined,
    );
  };
}

/** All share one watch: Android knows only the newest, and stops the compass when that one ends. */
export const watchCompass: WatchCompass = onHeading => {
  // A listener of its own, so that the same function may watch twice.
  const listener = (degrees: number) => onHeading(degrees);
  if (headingListeners.size === 0) stopHeadingWatch = startHeadingWatch();
  headingListeners.add(listener);
  return () => {
    if (headingListeners.delete(listener) && headingListeners.size === 0) stopHeadingWatch();
  };
};
