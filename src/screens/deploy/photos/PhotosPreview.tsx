import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {ImageContainer} from '../../../components/media/ImageContainer';
import type {MediaViewerScreenParams} from '../../../components/media/MediaViewerScreenParams';
import {getSpotPhotosById, selectSelectedSpotDetailsFromList} from '../../../rdx/deploy/spots/selectors';
import type {RootState} from '../../../rdx/rootState';
import {selectVehicleDetailsByIdentifier} from '../../../rdx/vehicle/details/selectors';
import {getVehiclePhotoById, selectSelectedVehicleId} from '../../../rdx/vehicle/selectors';
import {Colors} from '../../../uikit';

/** Height of the open sheet, plus a gap that is as high as the photo. */
const PREVIEW_BOTTOM_OFFSET = 310 + 56;

/** Shows a photo of the selected vehicle or spot. The photo appears above the bottom sheet. */
export function PhotosPreview() {
  const navigation = useNavigation();
  const {bottom} = useSafeAreaInsets();
  const vehicleId = useSelector(selectSelectedVehicleId);
  const vehiclePhoto = useSelector((state: RootState) => (vehicleId ? getVehiclePhotoById(state, vehicleId) : null));
  const vehicle = useSelector((state: RootState) => selectVehicleDetailsByIdentifier(state, vehicleId));
  const spot = useSelector(selectSelectedSpotDetailsFromList);
  const spotPhotos = useSelector((state: RootState) => getSpotPhotosById(state, spot?.id));

  let mediaList: MediaViewerScreenParams['mediaList'] = spotPhotos.map(mediaUri => ({mediaUri, title: spot?.name}));
  let canOpen = true;
  if (vehiclePhoto?.url) {
    const {url, timestamp} = vehiclePhoto;
    mediaList = [{mediaUri: url, timestamp, title: vehicle?.uuid || vehicle?.name}];
    canOpen = vehicle !== null;
  }
  const [first] = mediaList;
  if (!first) return null;
  return (
    <View style={[styles.place, {bottom: PREVIEW_BOTTOM_OFFSET + bottom}]}>
      <ImageContainer
        imageUrl={first.mediaUri}
        onImagePress={canOpen ? () => navigation.navigate('MediaViewerScreen', {mediaList}) : undefined}
        style={styles.photo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {position: 'absolute', left: 8},
  photo: {width: 56, height: 56, borderWidth: 2, borderColor: Colors.white},
});
