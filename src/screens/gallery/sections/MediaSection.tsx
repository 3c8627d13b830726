import {useNavigation} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {appConfig} from '../../../app/config/appConfig';
import type {AppParamList} from '../../../app/navigation/AppParamList';
import {HorizontalImageList} from '../../../components/media/HorizontalImageList';
import {HTMLContent} from '../../../components/media/HTMLContent';
import {ImageSquareSmall} from '../../../components/media/ImageSquareSmall';
import {MediaCarousel} from '../../../components/media/MediaCarousel';
import {Button, Colors} from '../../../uikit';
import {MediaViewerScreen} from '../../media/MediaViewerScreen';
import {GallerySample} from '../GallerySample';

const address = (name: string) => `${appConfig.baseUrl}/__photos/${name}`;
const photos = ['north.png', 'east.png', 'south.png', 'west.png', 'gate.png', 'yard.png'].map(address);
const HOUR_MS = 3_600_000;

const maliciousHtml = `
  <script>document.title = 'taken over'</script>
  <iframe src="${address('text.html')}"></iframe>
  <p onclick="document.title = 'taken over'"><a href="javascript:document.title = 'taken over'">A hostile link</a></p>`;

function useSampleHtml(): string {
  const [text, setText] = useState('');
  useEffect(() => {
    const load = async () => setText(await (await fetch(address('text.html'))).text());
    void load();
  }, []);
  return text;
}

function MediaSamples() {
  const navigation = useNavigation();
  const text = useSampleHtml();
  const openViewer = (initialIndex = 0) =>
    navigation.navigate('MediaViewerScreen', {
      initialIndex,
      mediaList: [
        {mediaUri: photos[0]!, title: 'North side', timestamp: Date.now() - 3 * HOUR_MS},
        {mediaUri: address('ride.mp4'), titleIntlId: $tk.screenTitles.imageFromScooterCamera, title: 'Never shown'},
        {mediaUri: address('missing'), title: 'Broken address', timestamp: Date.now() - 50 * HOUR_MS},
        ...photos.slice(1).map(mediaUri => ({mediaUri})),
      ],
    });
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} testID="gallery.media.page">
      <Button testID="gallery.media.openViewer" onPress={() => openViewer()}>
        Open the viewer
      </Button>
      <Button testID="gallery.media.openLast" type="Secondary" onPress={() => openViewer(7)}>
        Open it at the last photo
      </Button>
      <GallerySample title="A carousel on a card">
        <MediaCarousel
          media={photos.slice(0, 3).map(mediaUri => ({mediaUri}))}
          width={364}
          height={200}
          backgroundColor={null}
        />
      </GallerySample>
      <GallerySample title="Rows of photos">
        <HorizontalImageList imageUrls={photos} onImagePress={openViewer} />
        <HorizontalImageList imageUrls={photos.slice(0, 1)} onImagePress={openViewer} />
        <ImageSquareSmall imageUrl={photos[1]!} onImagePress={() => openViewer(3)} />
      </GallerySample>
      <GallerySample title="Rich text">{text !== '' && <HTMLContent content={text + maliciousHtml} />}</GallerySample>
    </ScrollView>
  );
}

const Stack = createStackNavigator<AppParamList>();

/** Shows photos and videos, and the viewer that opens them in full size. */
export const MediaSection = () => (
  <Stack.Navigator screenOptions={{headerShown: false, animation: 'none', cardStyle: {flex: 1}}}>
    <Stack.Screen name="MainStack" component={MediaSamples} />
    <Stack.Screen name="MediaViewerScreen" component={MediaViewerScreen} />
  </Stack.Navigator>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.layer.floor1},
  content: {padding: 24, gap: 24},
});
