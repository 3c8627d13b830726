import {type RouteProp, useRoute} from '@react-navigation/native';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {MapProvider} from '../../components/map/MapProvider';
import {MapControlsPosition} from '../../components/mapScreen/MapControlsPosition';
import {MapScreenAppBar} from '../../components/mapScreen/MapScreenAppBar';
import {mapScreenStyle} from '../../components/mapScreen/mapScreenStyle';
import {PhotoPreview} from '../../components/mapScreen/PhotoPreview';
import {ErrorTopOverlay} from '../../components/notices/ErrorTopOverlay';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {StatusBar} from '../../components/screen/StatusBar';
import {CollectionMainActions} from '../../components/vehicleActions/CollectionMainActions';
import {MapNotifications} from '../../components/vehicleActions/MapNotifications';
import {
  changeScootersListVisibilityAction,
  dismissCollectableVehiclesListErrorAction,
} from '../../rdx/collection/actions';
import {dismissLastCollectionAction} from '../../rdx/collection/collectVehicle/actions';
import {getCollectableVehiclesListError, selectDetectedLostVehiclesVisible} from '../../rdx/collection/selectors';
import {getSelectedVehiclePhoto} from '../../rdx/vehicle/selectors';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {CollectionMap} from './CollectionMap';
import {CollectionMapBottomSheet} from './CollectionMapBottomSheet';
import {CollectionMapControls} from './CollectionMapControls';
import {useCollectionFiltersDeeplinkParams} from './filters/useCollectionFiltersDeeplinkParams';
import {useCollectionMapVehiclesSubscription} from './useCollectionMapVehiclesSubscription';
import {LOST_VEHICLE_LIST_HEIGHT} from './useLostVehicleBeaconList';

export function CollectionMapScreen() {
  const dispatch = useDispatch();
  const listError = useSelector(getCollectableVehiclesListError);
  const photo = useSelector(getSelectedVehiclePhoto);
  const isLostVehicleListVisible = useSelector(selectDetectedLostVehiclesVisible);
  useCollectionMapVehiclesSubscription();
  useCollectionFiltersDeeplinkParams(useRoute<RouteProp<AppParamList, 'CollectionMapScreen'>>().params);
  useUnmount(() => {
    dispatch(dismissLastCollectionAction());
    dispatch(changeScootersListVisibilityAction(false));
  });
  return (
    <MapProvider>
      <StatusBar themeBehaviour="default" />
      <View style={mapScreenStyle.screen} testID={$tid.screens.CollectionMapScreen.view}>
        <CollectionMap />
        <MapControlsPosition>
          <PhotoPreview url={photo?.url} />
          <CollectionMapControls />
        </MapControlsPosition>
        <MapScreenAppBar headingType={ScreenTitleType.Collection} leftButton="menu" />
        <ErrorTopOverlay error={listError} dismiss={() => dispatch(dismissCollectableVehiclesListErrorAction())} />
        <CollectionMainActions sheetHeight={isLostVehicleListVisible ? LOST_VEHICLE_LIST_HEIGHT : undefined} />
        <View style={mapScreenStyle.container}>
          <CollectionMapBottomSheet />
        </View>
        <MapNotifications />
      </View>
    </MapProvider>
  );
}
