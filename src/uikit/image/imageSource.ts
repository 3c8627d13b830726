import {type ImageProps as FastImageProps} from 'expo-image';
import {type ImageSourcePropType, type ImageURISource} from 'react-native';

import {ImageCache, type ImageCachePolicyName, type ImagePriorityName, type ImageResizeModeName} from './imageOptions';

type RemoteImageSource = {
  uri?: string;
  headers?: Record<string, string>;
  priority?: ImagePriorityName;
  cache?: ImageCachePolicyName;
};

/** An image bundled with the app, or a remote one. */
export type ImageSource = number | RemoteImageSource;

const nativeCachePolicies: Record<ImageCachePolicyName, ImageURISource['cache']> = {
  [ImageCache.immmutable]: 'default',
  [ImageCache.web]: 'default',
  [ImageCache.cacheOnly]: 'force-cache',
};

export function toNativeSource(source: ImageSource): ImageSourcePropType {
  if (typeof source === 'number') return source;
  const {uri, headers, cache} = source;
  return {uri, headers, cache: (cache && nativeCachePolicies[cache]) ?? 'default'};
}

/**
 * The fast image view ignores the server's caching rules. Images that have to follow these rules (`web`) aren't cached
 * at all.
 */
const fastImageCachePolicies: Record<ImageCachePolicyName, FastImageProps['cachePolicy']> = {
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

export function toFastImageProps(source: ImageSource, resizeMode: ImageResizeModeName): FastImageProps {
  const contentFit = fastImageContentFits[resizeMode];
  if (typeof source === 'number') return {source, contentFit};
  const {uri, headers, priority, cache} = source;
  return {source: {uri, headers}, priority, cachePolicy: cache && fastImageCachePolicies[cache], contentFit};
}
