import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Image, ImageResizeMode, ListItem, Text, Toggle} from '../../../uikit';
import {GallerySample} from '../GallerySample';

const sampleImageUrl = '/__photos/gallery.png';

function ImageSample({fastImage}: {fastImage: boolean}) {
  const [size, setSize] = useState('');
  const name = fastImage ? 'fast' : 'platform';
  return (
    <GallerySample title={`Image, ${name} view: contain, cover, stretch, center, and tinted`}>
      <View style={styles.row}>
        {Object.values(ImageResizeMode).map(resizeMode => (
          <Image
            key={resizeMode}
            uri={sampleImageUrl}
            fastImage={fastImage}
            resizeMode={resizeMode}
            style={styles.picture}
            testID={`gallery.image.${name}.${resizeMode}`}
            onSizeAvailable={({width, height}) => setSize(`${width} × ${height}`)}
          />
        ))}
        <Image uri={sampleImageUrl} fastImage={fastImage} tintColor={Colors.bg.actionPrimary} style={styles.picture} />
      </View>
      <Text type="BodySRegular" testID={`gallery.image.${name}.size`}>
        {size}
      </Text>
    </GallerySample>
  );
}

export function ListItemsAndImagesSection() {
  const [value, setValue] = useState(false);
  return (
    <>
      <View>
        <ListItem title="Title" testID="gallery.listItem.title" />
        <ListItem
          title="Title"
          subtitle="Subtitle below"
          left="setting"
          right="chevron-right"
          testID="gallery.listItem.icons"
        />
        <ListItem title="Title" subtitle="Subtitle above" subtitlePosition="above" right="check" />
        <ListItem
          title="Not pressable, without a line below"
          interactive={false}
          hideDivider
          right={<Toggle accessibilityLabel="row" value={value} onValueChange={setValue} />}
        />
      </View>
      <ImageSample fastImage={false} />
      <ImageSample fastImage />
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  picture: {width: 64, height: 64, backgroundColor: Colors.bg.neutralSecondary},
});
