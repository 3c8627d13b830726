import {useFonts} from 'expo-font';
import {type ReactNode, useEffect} from 'react';

import {fontFaces} from '../assets/fonts/fontFaces';
import {crashReporter} from '../utils/crashReporter';

/** Renders its children once the fonts have loaded. If loading fails, the text appears in the system font. */
export function FontLoader({children}: {children: ReactNode}) {
  const [areLoaded, error] = useFonts(fontFaces);
  useEffect(() => {
    if (error) crashReporter.captureException(error);
  }, [error]);
  return areLoaded || error ? children : null;
}
