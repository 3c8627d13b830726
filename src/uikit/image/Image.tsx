import {Image as FastImage} from 'expo-image';
import {memo, type ReactNode} from 'react';
import {
  Image as NativeImage,
  type ImageProps as NativeImageProps,
  type ImageStyle as NativeImageStyle,
  type StyleProp,
} from 'react-native';

import {type DynamicColor} from '../colors/DynamicColor';
import {useDynamicColor} from '../colors/useDynamicColor';
import {
  type ImageCachePolicyName,
  type ImagePriorityName,
  ImageResizeMode,
  type ImageResizeModeName,
} from './imageOptions';
import {type ImageSource, toFastImageProps, toNativeSource} from './imageSource';

export type ImageStyle = NativeImageStyle;

type ImageSize = {width?: number; height?: number};

/** Load event from React Native's `Image` or from `FastImage`. Their image sizes are nested differently. */
type ImageLoadEvent = ImageSize & {source?: ImageSize; nativeEvent?: ImageSize & {source?: ImageSize}};

export type ImageProps = Omit<
  NativeImageProps,
  'source' | 'style' | 'tintColor' | 'onLoad' | 'resizeMode' | 'children'
> & {
  uri?: string;
  headers?: Record<string, string>;
  priority?: ImagePriorityName;
  cache?: ImageCachePolicyName;
  /** Overrides `uri`, `headers`, `priority` and `cache`. */
  source?: ImageSource;
  resizeMode?: ImageResizeModeName;
  tintColor?: DynamicColor;
  fastImage?: boolean;
  style?: StyleProp<ImageStyle>;
  onLoad?: (event: ImageLoadEvent) => void;
  /** Called with an undefined width and height if the size is unknown. */
  onSizeAvailable?: (size: ImageSize) => void;
};

function getImageSize(event: ImageLoadEvent): ImageSize {
  const data = event.source ? event : (event.nativeEvent ?? event);
  const {width, height} = [data, data.source].find(size => size?.width && size.height) ?? {};
  return {width, height};
}

export const Image = memo(function Image({
  uri,
  headers,
  priority,
  cache,
  source = {uri, headers, priority, cache},
  resizeMode = ImageResizeMode.contain,
  tintColor,
  fastImage = false,
  style,
  onLoad,
  onSizeAvailable,
  ...viewProps
}: ImageProps): ReactNode {
  const tint = useDynamicColor(tintColor);
  const handleLoad = (event: ImageLoadEvent) => {
    onLoad?.(event);
    if (!onSizeAvailable) return;
    if (!fastImage && uri) {
      NativeImage.getSize(
        uri,
        (width, height) => onSizeAvailable({width, height}),
        () => onSizeAvailable({width: undefined, height: undefined}),
      );
    } else {
      onSizeAvailable(getImageSize(event));
    }
  };

  if (fastImage) {
    return (
      <FastImage
        // By default, the image is decorative. The empty label tells browsers to hide it from screen readers.
        accessibilityLabel=""
        {...(viewProps as object)}
        {...toFastImageProps(source, resizeMode)}
        style={style}
        onLoad={handleLoad}
        tintColor={tint}
      />
    );
  }
  return (
    <NativeImage
      // Without this, Android keeps remote images in memory at full size, no matter how small they are on the screen.
      resizeMethod={typeof source === 'number' ? undefined : 'resize'}
      {...viewProps}
      source={toNativeSource(source)}
      style={[style, {tintColor: tint}]}
      resizeMode={resizeMode}
      onLoad={handleLoad as NativeImageProps['onLoad']}
    />
  );
});
