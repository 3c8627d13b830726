import {DrawerActions, useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {MapProvider} from '../../components/map/MapProvider';
import {MapControlsPosition} from '../../components/mapScreen/MapControlsPosition';
import {MapScreenAppBar} from '../../components/mapScreen/MapScreenAppBar';
import {PhotoPreview} from '../../components/mapScreen/PhotoPreview';
import {ErrorTopOverlay} from '../../components/notices/ErrorTopOverlay';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {StatusBar} from '../../components/screen/StatusBar';
import {
  changeScootersListVisibilityAction,
  dismissCollectableVehiclesListErrorAction,
} from '../../rdx/collection/actions';
import {getCollectableVehiclesListError} from '../../rdx/collection/selectors';
import {getSelectedVehiclePhoto} from '../../rdx/vehicle/selectors';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {CollectionMap} from './CollectionMap';
import {CollectionMapBottomSheet} from './CollectionMapBottomSheet';
import {CollectionMapControls} from './CollectionMapControls';
import {useCollectionMapVehiclesSubscription} from './useCollectionMapVehiclesSubscription';

export function CollectionMapScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const listError = useSelector(getCollectableVehiclesListError);
  const photo = useSelector(getSelectedVehiclePhoto);
  useCollectionMapVehiclesSubscription();
  useUnmount(() => dispatch(changeScootersListVisibilityAction(false)));
  return (
    <MapProvider>
      <StatusBar themeBehaviour="default" />
      <View style={styles.screen} testID={$tid.screens.CollectionMapScreen.view}>
        <CollectionMap />
        <MapControlsPosition>
          <PhotoPreview url={photo?.url} />
          <CollectionMapControls />
        </MapControlsPosition>
        <MapScreenAppBar
          headingType={ScreenTitleType.Collection}
          onMenuPress={() => navigation.dispatch(DrawerActions.openDrawer())}
        />
        <ErrorTopOverlay error={listError} dismiss={() => dispatch(dismissCollectableVehiclesListErrorAction())} />
        <View style={styles.cover}>
          <CollectionMapBottomSheet />
        </View>
      </View>
    </MapProvider>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  cover: {...StyleSheet.absoluteFill, elevation: 3, pointerEvents: 'box-none'},
});
