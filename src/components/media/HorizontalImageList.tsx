import {StyleSheet} from 'react-native';
import {ScrollView} from 'react-native-gesture-handler';

import {ImageContainer} from './ImageContainer';

interface HorizontalImageListProps {
  imageUrls: readonly string[];
  onImagePress: (index: number) => void;
}

/** A scrollable row of photos that extends to the right edge of the screen. */
export function HorizontalImageList({imageUrls, onImagePress}: HorizontalImageListProps) {
  const [first] = imageUrls;
  if (first !== undefined && imageUrls.length === 1) {
    return <ImageContainer imageUrl={first} onImagePress={() => onImagePress(0)} style={styles.single} />;
  }
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.list}>
      {imageUrls.map((imageUrl, index) => (
        <ImageContainer
          key={`${index} ${imageUrl}`}
          imageUrl={imageUrl}
          onImagePress={() => onImagePress(index)}
          style={styles.image}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  single: {marginRight: 24},
  list: {borderTopLeftRadius: 8, borderBottomLeftRadius: 8, overflow: 'hidden'},
  image: {width: 225, borderRadius: 0},
});
