import {type ComponentType, Fragment, useState} from 'react';
import {type ColorValue, StyleSheet, View} from 'react-native';

import {Colors} from '../../uikit';
import {isVideoContent} from './isVideoContent';
import {MediaCarouselImage} from './MediaCarouselImage';
import {MediaCarouselIndicators} from './MediaCarouselIndicators';
import {MediaCarouselPlaceholder} from './MediaCarouselPlaceholder';
import {MediaCarouselVideo} from './MediaCarouselVideo';
import {PagedScrollView} from './PagedScrollView';

/**
 * Number of pages to render on each side of the current one, so that they have loaded before the worker swipes.
 * Galleries can have hundreds of pages, so don't render them all.
 */
const PRELOADED_PAGES_PER_SIDE = 2;

export interface CustomMediaPageProps {
  /** Index of the page. */
  id: number;
  mediaUri: string;
  width: number;
  height?: number;
  onPress?: (index?: number) => void;
}

export interface MediaCarouselItem {
  mediaUri: string;
  /** Replaces the default image or video page. */
  customComponent?: ComponentType<CustomMediaPageProps>;
}

interface MediaCarouselProps {
  media: readonly MediaCarouselItem[];
  /** Only used on the first render. */
  initialIndex?: number;
  /** Called after every scroll, even if it ends on the same page. */
  onChange?: (index: number) => void;
  /** Called without an index when the placeholder of an empty carousel is pressed. */
  onItemPress?: (index?: number) => void;
  width: number;
  /** By default, the carousel fills its parent. */
  height?: number;
  isGesturesEnabled?: boolean;
  backgroundColor?: ColorValue | null;
  indicatorsColor?: ColorValue;
  isImageRetryEnabled?: boolean;
}

/** Shows photos and videos as pages that the worker can swipe through. */
export function MediaCarousel({
  media,
  initialIndex = 0,
  onChange,
  onItemPress,
  width,
  height,
  isGesturesEnabled = false,
  backgroundColor = Colors.black,
  indicatorsColor = Colors.white,
  isImageRetryEnabled = true,
}: MediaCarouselProps) {
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  if (media.length === 0) return <MediaCarouselPlaceholder width={width} onPress={onItemPress} />;

  const handleScrollEnd = (offset: number) => {
    // Rounding can place the offset slightly before the start of the page.
    const page = width > 0 ? Math.floor((offset + 1) / width) : 0;
    const index = Math.min(Math.max(page, 0), media.length - 1);
    setCurrentIndex(index);
    onChange?.(index);
  };
  return (
    <View style={[styles.pages, height ? {height} : styles.filling]}>
      <PagedScrollView
        pageWidth={width}
        page={currentIndex}
        onScrollEnd={handleScrollEnd}
        style={backgroundColor !== null && {backgroundColor}}
      >
        {media.map(({mediaUri, customComponent: CustomPage}, index) => {
          const page = {id: index, width, onPress: onItemPress};
          // The index keeps keys unique if the same photo or video appears twice.
          const key = `${index} ${mediaUri}`;
          if (Math.abs(index - currentIndex) > PRELOADED_PAGES_PER_SIDE) return <Fragment key={key} />;
          if (CustomPage) return <CustomPage key={key} {...page} mediaUri={mediaUri} height={height} />;
          if (isVideoContent(mediaUri)) return <MediaCarouselVideo key={key} {...page} mediaUri={mediaUri} />;
          return (
            <MediaCarouselImage
              key={key}
              {...page}
              uri={mediaUri}
              isGesturesEnabled={isGesturesEnabled}
              isImageRetryEnabled={isImageRetryEnabled}
            />
          );
        })}
      </PagedScrollView>
      {media.length > 1 && (
        <MediaCarouselIndicators
          images={media.map(({mediaUri}) => mediaUri)}
          currentIndex={currentIndex}
          color={indicatorsColor}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Always left to right, because scroll offsets are measured from the left.
  pages: {direction: 'ltr'},
  filling: {flex: 1},
});
