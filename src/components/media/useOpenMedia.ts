import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';

import type {MediaViewerScreenParams} from './MediaViewerScreenParams';

/** Shows one picture or video large. Undefined for a text that stands outside the navigation, such as an agreement. */
export function useOpenMedia(): ((mediaUri: string) => void) | undefined {
  const navigation = useContext(NavigationContext);
  if (!navigation) return undefined;
  return mediaUri => {
    const params: MediaViewerScreenParams = {mediaList: [{mediaUri}]};
    navigation.navigate('MediaViewerScreen', params);
  };
}
