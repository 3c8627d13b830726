import type {WatchCompass} from './watchCompass.types';

export const watchCompass: WatchCompass = onHeading => {
  const report = (event: Event) => {
    const {alpha} = event as DeviceOrientationEvent;
    // Browsers measure the angle counterclockwise, so convert it to clockwise.
    if (alpha !== null) onHeading(360 - alpha);
  };
  window.addEventListener('deviceorientationabsolute', report);
  return () => window.removeEventListener('deviceorientationabsolute', report);
};
