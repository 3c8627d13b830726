import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {useErrorDialog} from '../../../components/dialogs/useErrorDialog';
import {PhotoInput} from '../../../components/photos/PhotoInput';
import {PhotoInputError} from '../../../components/photos/PhotoInputError';
import {serverApi} from '../../../rdx/api/serverApi';
import {Button, Colors, Image, Text} from '../../../uikit';
import type {PhotoAsset} from '../../../utils/photos/PhotoAsset';
import {toUploadFile} from '../../../utils/photos/uploadPhotos';
import {GallerySample} from '../GallerySample';

/** Lets developers take photos and upload them to the backend. */
export function PhotosSection() {
  const [photos, setPhotos] = useState<PhotoAsset[]>([]);
  const [manyPhotos, setManyPhotos] = useState<PhotoAsset[]>([]);
  const [storedUrl, setStoredUrl] = useState('');
  const {showErrorDialog} = useErrorDialog();
  const upload = async (asset: PhotoAsset) => {
    try {
      const {asset_url} = await serverApi.rentalOrderCharger.searchReportUploadPhoto({
        file: toUploadFile(asset),
      });
      setStoredUrl(asset_url);
    } catch (error) {
      showErrorDialog(error as Error, {buttonIntl: $tk.actions.dismiss});
    }
  };
  const [photo] = photos;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <GallerySample title="One photo">
        <PhotoInput value={photos} onChange={setPhotos} />
      </GallerySample>
      <GallerySample title="Up to two photos, with an error">
        <PhotoInputError
          multiple
          maxAmount={2}
          value={manyPhotos}
          onChange={setManyPhotos}
          errorIntl={manyPhotos.length === 0 ? $tk.errors.errorTitle : undefined}
        />
      </GallerySample>
      <Button disabled={!photo} onPress={() => photo && upload(photo)} testID="gallery.photos.upload">
        Upload the first (log in before)
      </Button>
      {storedUrl !== '' && (
        <GallerySample title="As the backend keeps it">
          <Image uri={storedUrl} style={styles.stored} testID="gallery.photos.stored" />
          <Text type="BodyXSRegular" testID="gallery.photos.storedUrl">
            {storedUrl}
          </Text>
        </GallerySample>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.layer.floor1},
  content: {padding: 24, gap: 24},
  stored: {height: 200},
});
