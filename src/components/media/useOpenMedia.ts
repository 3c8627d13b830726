import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';

import type {MediaViewerScreenParams} from './MediaViewerScreenParams';

type MediaCaption = Omit<MediaViewerScreenParams['mediaList'][number], 'mediaUri'>;

/** Shows one picture or video large. Undefined for a text that stands outside the navigation, such as an agreement. */
export function useOpenMedia(): ((mediaUri: string, caption?: MediaCaption) => void) | undefined {
  const navigation = useContext(NavigationContext);
  if (!navigation) return undefined;
  return (mediaUri, caption) => {
    const params: MediaViewerScreenParams = {mediaList: [{mediaUri, ...caption}]};
    navigation.navigate('MediaViewerScreen', params);
  };
}
