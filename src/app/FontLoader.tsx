import {useFonts} from 'expo-font';
import {type ReactNode, useEffect} from 'react';

import {fontFaces} from '../assets/fonts/fontFaces';
import {crashReporter} from '../utils/crashReporter';

/** Holds its children back until the app's typefaces are there; without them they show in system fonts. */
export function FontLoader({children}: {children: ReactNode}) {
  const [areLoaded, error] = useFonts(fontFaces);
  useEffect(() => {
    if (error) crashReporter.captureException(error);
  }, [error]);
  return areLoaded || error ? children : null;
}
