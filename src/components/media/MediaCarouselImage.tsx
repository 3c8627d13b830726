import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Image, useIntlMessage} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {LoadingOverlay} from '../modals/LoadingOverlay';
import {PinchZoomView} from './PinchZoomView';
import {useImageRetry} from './useImageRetry';

interface MediaCarouselImageProps {
  /** The page's index. */
  id: number;
  uri: string;
  width: number;
  onPress?: (index: number) => void;
  isGesturesEnabled?: boolean;
  isImageRetryEnabled?: boolean;
}

/** A picture as wide as the page, in its own proportions. */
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
  const picture = (
    <Image
      key={retryCount}
      uri={uri}
      // Keeps the whole picture in memory, so that it is sharp when zoomed.
      resizeMethod="scale"
      onError={handleError}
      onSizeAvailable={size => {
        if (size.width && size.height) setAspectRatio(size.width / size.height);
      }}
      style={aspectRatio ? {width, height: width / aspectRatio} : [styles.hidden, {width}]}
    />
  );
  const page = isGesturesEnabled ? (
    <PinchZoomView>{picture}</PinchZoomView>
  ) : (
    <View style={styles.page}>{picture}</View>
  );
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
