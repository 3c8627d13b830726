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
import {type ImageCacheName, type ImagePriorityName, ImageResizeMode, type ImageResizeModeName} from './imageOptions';
import {type ImageSource, toFastImageProps, toNativeSource} from './imageSource';

export type ImageStyle = NativeImageStyle;

type ImageSize = {width?: number; height?: number};

/** The two image views wrap what they report differently. */
type ImageLoadEvent = ImageSize & {source?: ImageSize; nativeEvent?: ImageSize & {source?: ImageSize}};

export type ImageProps = Omit<
  NativeImageProps,
  'source' | 'style' | 'tintColor' | 'onLoad' | 'resizeMode' | 'children'
> & {
  uri?: string;
  headers?: Record<string, string>;
  priority?: ImagePriorityName;
  cache?: ImageCacheName;
  /** Replaces the source made of `uri` and the other properties. */
  source?: ImageSource;
  resizeMode?: ImageResizeModeName;
  tintColor?: DynamicColor;
  fastImage?: boolean;
  style?: StyleProp<ImageStyle>;
  onLoad?: (event: ImageLoadEvent) => void;
  /** Both values are absent when the size cannot be told. */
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
        // Without a name a picture is decoration; a browser wants that said.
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
      // Android would keep a photo from the network whole in memory, however small it is drawn.
      resizeMethod={typeof source === 'number' ? undefined : 'resize'}
      {...viewProps}
      source={toNativeSource(source)}
      style={[style, {tintColor: tint}]}
      resizeMode={resizeMode}
      onLoad={handleLoad as NativeImageProps['onLoad']}
    />
  );
});
