import {type ImageProps as FastImageProps} from 'expo-image';
import {type ImageSourcePropType, type ImageURISource} from 'react-native';

import {ImageCache, type ImageCacheName, type ImagePriorityName, type ImageResizeModeName} from './imageOptions';

type RemoteImageSource = {
  uri?: string;
  headers?: Record<string, string>;
  priority?: ImagePriorityName;
  cache?: ImageCacheName;
};

/** A picture packaged with the app, or a remote one. */
export type ImageSource = number | RemoteImageSource;

const nativeCachePolicies: Record<ImageCacheName, ImageURISource['cache']> = {
  [ImageCache.immmutable]: 'default',
  [ImageCache.web]: 'default',
  [ImageCache.cacheOnly]: 'force-cache',
};

/** The source for the platform's image view. */
export function toNativeSource(source: ImageSource): ImageSourcePropType {
  if (typeof source === 'number') return source;
  const {uri, headers, cache} = source;
  return {uri, headers, cache: (cache && nativeCachePolicies[cache]) ?? 'default'};
}

/** The fast view keeps pictures without asking the server again, so what follows the server's rules is not kept. */
const fastImageCachePolicies: Record<ImageCacheName, FastImageProps['cachePolicy']> = {
  [ImageCache.immmutable]: 'memory-disk',
  [ImageCache.web]: 'none',
  [ImageCache.cacheOnly]: 'memory-disk',
};

const fastImageContentFits: Record<ImageResizeModeName, FastImageProps['contentFit']> = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
};

/** The properties by which the fast image view is told the same. */
export function toFastImageProps(source: ImageSource, resizeMode: ImageResizeModeName): FastImageProps {
  const contentFit = fastImageContentFits[resizeMode];
  if (typeof source === 'number') return {source, contentFit};
  const {uri, headers, priority, cache} = source;
  return {source: {uri, headers}, priority, cachePolicy: cache && fastImageCachePolicies[cache], contentFit};
}
