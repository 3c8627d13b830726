import {StyleSheet, View} from 'react-native';

import {ImageSquareSmall} from '../media/ImageSquareSmall';
import {useOpenMedia} from '../media/useOpenMedia';

/** Keeps its column without a photo. */
export function PhotoPreview({url}: {url?: string}) {
  const openMedia = useOpenMedia();
  return (
    <View style={styles.column}>
      {url !== undefined && <ImageSquareSmall imageUrl={url} onImagePress={() => openMedia?.(url)} />}
    </View>
  );
}

const styles = StyleSheet.create({column: {justifyContent: 'flex-end', pointerEvents: 'box-none'}});
