/*
 * Draws a photo cluster on the map as a stack of pictures above a small triangle that points down
 * at the given coordinates. The first photo lies on top and also decides whether the triangle is
 * faded, while each picture fades by its own flag. A press hands the whole cluster back to the
 * caller.
 */
import {memo} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {TouchableArea} from '../../../components/buttons/TouchableArea';
import type {PhotoCluster} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';
import {MapMarker} from '../../../platform/map/MapMarker';
import {Colors, Image, type ImageStyle} from '../../../uikit';
import type {Coordinates} from '../../../utils/calculateDistance';

const PHOTO_STACK_OFFSET = 4;
const PHOTO_BORDER_WIDTH = 2;
/**
 * Must not exceed the number of stack transforms below. A further photo would get none and lie
 * hidden exactly behind the top one.
 */
const MAX_STACKED_PHOTOS = 3;

interface MarkerPhotoProps {
  uri: string;
  size: number;
  isFaded: boolean;
  style?: ImageStyle;
}

const MarkerPhoto = ({uri, size, isFaded, style}: MarkerPhotoProps) => (
  <Image
    uri={uri}
    resizeMode="cover"
    style={[styles.photo, {width: size, height: size}, isFaded && styles.faded, style]}
  />
);

/**
 * The box itself has no size, so only its borders are visible. A white top border between two
 * transparent sides forms a triangle: size 5 gives one 10 wide and 5 high.
 */
const MarkerCorner = ({size, isFaded}: {size: number; isFaded: boolean}) => (
  <View
    style={[
      styles.corner,
      {borderTopWidth: size, borderLeftWidth: size, borderRightWidth: size},
      isFaded && styles.faded,
    ]}
  />
);

/** One transform for each photo in the stack, from top to bottom. */
const photoStackTransforms: ImageStyle[] = [
  {},
  {transform: [{translateX: -PHOTO_STACK_OFFSET}, {rotate: '-5deg'}]},
  {transform: [{translateX: PHOTO_STACK_OFFSET}, {rotate: '5deg'}]},
];

interface PhotosMarkerProps {
  size: number;
  /** Space below the marker, so that it doesn't cover the spot at this position. */
  offsetBottom?: number;
  photosCluster: PhotoCluster;
  onPress: (cluster: PhotoCluster) => void;
  offsetCoordinates: Coordinates;
}

/**
 * The memo compares props by identity, so it skips a render only if the caller passes the same
 * cluster, coordinates and callback again.
 */
export const PhotosMarker = memo(function PhotosMarker({
  size,
  offsetBottom = 0,
  photosCluster,
  onPress,
  offsetCoordinates,
}: PhotosMarkerProps) {
  const {formatMessage} = useIntl();
  const {photos} = photosCluster;
  // Rounded up to a whole number: a size of 48 gives a corner of 5, and a touch area 56 wide and
  // 53 high plus the bottom offset.
  const corner = Math.ceil(size / 10);
  // Later siblings are drawn on top, so the photos are reversed to put the first one last. This
  // must happen after the mapping, or the indexes would pick the wrong transforms. The photos are
  // positioned absolutely and take up no space, so the empty view holds their height and keeps the
  // corner below them.
  return (
    <MapMarker
      // Don't use the position, because it can change when a photo is added, and the ID of a marker must not change.
      id={`photosMarker-${photos[0]?.photo_url}`}
      lngLat={[offsetCoordinates.lng, offsetCoordinates.lat]}
      anchor="bottom"
    >
      <TouchableArea
        accessibilityLabel={formatMessage({id: $tk.views.DeployPhotoDetailsScreen.title})}
        onPress={() => onPress(photosCluster)}
        style={{width: size + 2 * PHOTO_STACK_OFFSET, height: size + corner + offsetBottom}}
      >
        {photos
          .slice(0, MAX_STACKED_PHOTOS)
          .map(({id, photo_url, is_gray_out}, index) => (
            <MarkerPhoto
              key={`${id} ${photo_url}`}
              uri={photo_url}
              size={size}
              isFaded={is_gray_out}
              style={photoStackTransforms[index]}
            />
          ))
          .reverse()}
        <View style={{height: size}} />
        <MarkerCorner size={corner} isFaded={!!photos[0]?.is_gray_out} />
      </TouchableArea>
    </MapMarker>
  );
});

/**
 * The left inset leaves room for the photo that is shifted to the left. The touch area is wider by
 * twice that offset to fit both shifts.
 */
const styles = StyleSheet.create({
  photo: {
    position: 'absolute',
    top: 0,
    left: PHOTO_STACK_OFFSET,
    borderWidth: PHOTO_BORDER_WIDTH,
    borderRadius: 8,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
  faded: {opacity: 0.5},
  corner: {
    alignSelf: 'center',
    width: 0,
    height: 0,
    borderTopColor: Colors.white,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
