import {DrawerActions, type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {MapProvider} from '../../components/map/MapProvider';
import {MapControlsPosition} from '../../components/mapScreen/MapControlsPosition';
import {MapScreenAppBar} from '../../components/mapScreen/MapScreenAppBar';
import {mapScreenStyle} from '../../components/mapScreen/mapScreenStyle';
import {PhotoPreview} from '../../components/mapScreen/PhotoPreview';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {ErrorTopOverlay} from '../../components/notices/ErrorTopOverlay';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {StatusBar} from '../../components/screen/StatusBar';
import {BatterySwapCompletionModal} from '../../components/vehicleActions/BatterySwapCompletionModal';
import {CollectionMainActions} from '../../components/vehicleActions/CollectionMainActions';
import {FailBatterySwapTopOverlay} from '../../components/vehicleActions/FailBatterySwapTopOverlay';
import {MainActionDialogs} from '../../components/vehicleActions/MainActionDialogs';
import {OpenBatteryCompartmentTopOverlay} from '../../components/vehicleActions/OpenBatteryCompartmentTopOverlay';
import {RingTopOverlay} from '../../components/vehicleActions/RingTopOverlay';
import {UndoCollectTopOverlay} from '../../components/vehicleActions/UndoCollectTopOverlay';
import {UndoDeployTopOverlay} from '../../components/vehicleActions/UndoDeployTopOverlay';
import {UnlockTopOverlay} from '../../components/vehicleActions/UnlockTopOverlay';
import {VehicleStateErrorDialog} from '../../components/vehicleActions/VehicleStateErrorDialog';
import {
  changeScootersListVisibilityAction,
  dismissCollectableVehiclesListErrorAction,
} from '../../rdx/collection/actions';
import {dismissLastCollectionAction} from '../../rdx/collection/collectVehicle/actions';
import {getIsCollectionInProgress, selectIsVehicleStateAwaited} from '../../rdx/collection/collectVehicle/selectors';
import {getCollectableVehiclesListError} from '../../rdx/collection/selectors';
import {selectIsDeploymentInProgress} from '../../rdx/deploy/selectors';
import {selectIsRebalanceCheckInProgress} from '../../rdx/rebalance/selectors';
import type {RootState} from '../../rdx/rootState';
import {getSelectedVehiclePhoto} from '../../rdx/vehicle/selectors';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {CollectionMap} from './CollectionMap';
import {CollectionMapBottomSheet} from './CollectionMapBottomSheet';
import {CollectionMapControls} from './CollectionMapControls';
import {useCollectionFiltersDeeplinkParams} from './filters/useCollectionFiltersDeeplinkParams';
import {useCollectionMapVehiclesSubscription} from './useCollectionMapVehiclesSubscription';

export function CollectionMapScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const listError = useSelector(getCollectableVehiclesListError);
  const photo = useSelector(getSelectedVehiclePhoto);
  useCollectionMapVehiclesSubscription();
  useCollectionFiltersDeeplinkParams(useRoute<RouteProp<AppParamList, 'CollectionMapScreen'>>().params);
  const isBusy = useSelector(
    (state: RootState) =>
      getIsCollectionInProgress(state) ||
      selectIsVehicleStateAwaited(state) ||
      selectIsRebalanceCheckInProgress(state) ||
      selectIsDeploymentInProgress(state),
  );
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
        <MapScreenAppBar
          headingType={ScreenTitleType.Collection}
          onMenuPress={() => navigation.dispatch(DrawerActions.openDrawer())}
        />
        <ErrorTopOverlay error={listError} dismiss={() => dispatch(dismissCollectableVehiclesListErrorAction())} />
        <UnlockTopOverlay />
        <RingTopOverlay />
        <UndoCollectTopOverlay />
        <UndoDeployTopOverlay />
        <FailBatterySwapTopOverlay />
        <OpenBatteryCompartmentTopOverlay />
        <CollectionMainActions />
        <View style={mapScreenStyle.container}>
          <CollectionMapBottomSheet />
        </View>
        <MainActionDialogs />
        <VehicleStateErrorDialog />
        {isBusy && (
          <View style={styles.busy}>
            <LoadingOverlay />
          </View>
        )}
        <BatterySwapCompletionModal />
      </View>
    </MapProvider>
  );
}

const styles = StyleSheet.create({
  // Above the actions, which lie above the sheet.
  busy: {...StyleSheet.absoluteFill, zIndex: 2, elevation: 5},
});
