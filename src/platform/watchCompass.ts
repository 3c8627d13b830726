import {watchHeadingAsync} from 'expo-location';

import type {WatchCompass} from './watchCompass.types';

export const watchCompass: WatchCompass = onHeading => {
  let isStopped = false;
  const watch = watchHeadingAsync(({trueHeading, magHeading}) => {
    if (!isStopped) onHeading(trueHeading >= 0 ? trueHeading : magHeading);
  });
  // A phone without a compass, or without the permission, shows no heading.
  watch.catch(() => undefined);
  return () => {
    isStopped = true;
    watch.then(
      subscription => subscription.remove(),
      () => undefined,
    );
  };
};
