import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Image, useIntlMessage} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {PinchZoomView} from './PinchZoomView';
import {useImageRetry} from './useImageRetry';

interface MediaCarouselImageProps {
  /** Index of the page. */
  id: number;
  uri: string;
  width: number;
  onPress?: (index: number) => void;
  isGesturesEnabled?: boolean;
  isImageRetryEnabled?: boolean;
}

/** Shows an image at the full width of the page, preserving its aspect ratio. */
export function MediaCarouselImage({
  id,
  uri,
  width,
  onPress,
  isGesturesEnabled = false,
  isImageRetryEnabled = true,
}: MediaCarouselImageProps) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  const {handleError, retryCount} = useImageRetry({isEnabled: isImageRetryEnabled});
  const label = useIntlMessage($tk.iconButtons.openPhoto);
  const image = (
    <Image
      key={retryCount}
      uri={uri}
      // Keeps the image in memory at full resolution, so that it's sharp when zoomed in.
      resizeMethod="scale"
      onError={handleError}
      onSizeAvailable={size => {
        if (size.width && size.height) setAspectRatio(size.width / size.height);
      }}
      style={aspectRatio ? {width, height: width / aspectRatio} : [styles.hidden, {width}]}
    />
  );
  const page = isGesturesEnabled ? <PinchZoomView>{image}</PinchZoomView> : <View style={styles.page}>{image}</View>;
  return (
    <>
      {onPress ? (
        <TouchableArea accessibilityLabel={label} style={styles.filling} onPress={() => onPress(id)}>
          {page}
        </TouchableArea>
      ) : (
        page
      )}
      {!aspectRatio && <LoadingOverlay />}
    </>
  );
}

const styles = StyleSheet.create({
  filling: {flex: 1},
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
  hidden: {height: '100%', opacity: 0},
});
