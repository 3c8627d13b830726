import {Image as FastImage, type ImageLoadEventData as FastImageLoadEvent} from 'expo-image';
import {memo, type ReactNode} from 'react';
import {
  Image as NativeImage,
  type ImageLoadEvent as NativeImageLoadEvent,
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
  onLoad?: (event: FastImageLoadEvent | NativeImageLoadEvent) => void;
  /** Called with an undefined width and height if the size is unknown. */
  onSizeAvailable?: (size: ImageSize) => void;
};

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
  const reportSize = (width?: number, height?: number) =>
    onSizeAvailable?.(width && height ? {width, height} : {width: undefined, height: undefined});

  if (fastImage) {
    return (
      <FastImage
        // By default, the image is decorative. The empty label tells browsers to hide it from screen readers.
        accessibilityLabel=""
        {...(viewProps as object)}
        {...toFastImageProps(source, resizeMode)}
        style={style}
        onLoad={event => {
          onLoad?.(event);
          reportSize(event.source.width, event.source.height);
        }}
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
      onLoad={event => {
        onLoad?.(event);
        if (uri && onSizeAvailable) {
          NativeImage.getSize(uri, reportSize, () => reportSize());
          return;
        }
        // In browsers, the event has no `source`.
        const loadedSource = event.nativeEvent.source as ImageSize | undefined;
        reportSize(loadedSource?.width, loadedSource?.height);
      }}
    />
  );
});
