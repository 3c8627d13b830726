import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {useImageRetry} from '../../components/media/useImageRetry';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {Colors, Image, type ImageProps} from '../../uikit';

interface ImageWithRetriesProps extends Omit<ImageProps, 'onLoadEnd' | 'onError'> {
  uri: string;
  maxRetries?: number;
  retryDelay?: number;
}

export function ImageWithRetries({maxRetries, retryDelay, style, ...image}: ImageWithRetriesProps) {
  const [isTried, setIsTried] = useState(false);
  const {handleError, retryCount} = useImageRetry({maxRetries, retryDelay});
  return (
    <View style={styles.frame}>
      <Image
        key={retryCount}
        resizeMode="cover"
        {...image}
        onLoadEnd={() => setIsTried(true)}
        onError={handleError}
        style={[styles.image, style]}
      />
      {!isTried && <LoadingOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1, backgroundColor: Colors.black},
  image: {width: '100%', height: '100%'},
});
