import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';

import type {MediaViewerScreenParams} from './MediaViewerScreenParams';

type MediaCaption = Omit<MediaViewerScreenParams['mediaList'][number], 'mediaUri'>;

/**
 * Returns a function that opens a photo or video in the media viewer. Returns undefined outside of any screen, for
 * example in the agreement dialog.
 */
export function useOpenMedia(): ((mediaUri: string, caption?: MediaCaption) => void) | undefined {
  const navigation = useContext(NavigationContext);
  if (!navigation) return undefined;
  return (mediaUri, caption) => {
    const params: MediaViewerScreenParams = {mediaList: [{mediaUri, ...caption}]};
    navigation.navigate('MediaViewerScreen', params);
  };
}
