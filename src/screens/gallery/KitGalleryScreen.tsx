import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Colors, Text} from '../../uikit';
import {Pressable} from '../../uikit/press/touchables';
import {GalleryScreenProviders} from './GalleryScreenProviders';
import {gallerySections} from './gallerySections';

interface KitGalleryScreenProps {
  /** If set, only this section is shown. */
  section?: string;
}

/** Lets developers view all UI components and try them out. */
export function KitGalleryScreen({section}: KitGalleryScreenProps) {
  const [shown, setShown] = useState(section);
  const insets = useSafeAreaInsets();
  const sections = gallerySections.filter(({name, isAlone, isFullScreen}) =>
    shown ? name === shown : !isAlone && !isFullScreen,
  );
  const fullScreenSection = sections.find(({isFullScreen}) => isFullScreen);
  if (fullScreenSection) {
    return (
      <GalleryScreenProviders>
        <fullScreenSection.Content />
      </GalleryScreenProviders>
    );
  }
  return (
    <ScrollView
      testID="gallery.page"
      style={styles.page}
      contentContainerStyle={[styles.content, {paddingTop: insets.top + 16, paddingBottom: insets.bottom + 16}]}
      keyboardShouldPersistTaps="handled"
    >
      <View style={styles.links}>
        {[{name: undefined}, ...gallerySections].map(({name}) => (
          <Pressable
            key={name ?? 'all'}
            testID={`gallery.link.${name ?? 'all'}`}
            role="link"
            onPress={() => setShown(name)}
          >
            <Text type={name === shown ? 'BodySAccent' : 'BodySRegular'} color={Colors.content.linkPrimary}>
              {name ?? 'all'}
            </Text>
          </Pressable>
        ))}
      </View>
      {sections.map(({name, Content}) => (
        <View key={name} testID={`gallery.section.${name}`} style={styles.section}>
          <Text type="HeadingM">{name}</Text>
          <Content />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.layer.floor0},
  content: {paddingHorizontal: 16, gap: 24},
  links: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 12},
  section: {gap: 16},
});
