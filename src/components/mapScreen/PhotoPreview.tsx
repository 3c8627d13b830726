import {StyleSheet, View} from 'react-native';

import {ImageSquareSmall} from '../media/ImageSquareSmall';
import {useOpenMedia} from '../media/useOpenMedia';

/** Renders an empty column if there is no photo, so that the other map controls stay in place. */
export function PhotoPreview({url}: {url?: string}) {
  const openMedia = useOpenMedia();
  return (
    <View style={styles.column}>
      {url !== undefined && <ImageSquareSmall imageUrl={url} onImagePress={() => openMedia?.(url)} />}
    </View>
  );
}

const styles = StyleSheet.create({column: {justifyContent: 'flex-end', pointerEvents: 'box-none'}});
