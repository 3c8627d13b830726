import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {MapProvider} from '../../components/map/MapProvider';
import {MapControlsPosition} from '../../components/mapScreen/MapControlsPosition';
import {MapScreenAppBar} from '../../components/mapScreen/MapScreenAppBar';
import {mapScreenStyle} from '../../components/mapScreen/mapScreenStyle';
import {PhotoPreview} from '../../components/mapScreen/PhotoPreview';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {StatusBar} from '../../components/screen/StatusBar';
import {useIgnoreBackPress} from '../../components/screen/useIgnoreBackPress';
import {CollectionMainActions} from '../../components/vehicleActions/CollectionMainActions';
import {MapNotifications} from '../../components/vehicleActions/MapNotifications';
import {changeScootersListVisibilityAction} from '../../rdx/collection/actions';
import {dismissLastCollectionAction} from '../../rdx/collection/collectVehicle/actions';
import {toggleMapSettingsPanelAction} from '../../rdx/map/actions';
import {getSelectedVehiclePhoto} from '../../rdx/vehicle/selectors';
import {NavigationErrorDialogs} from './NavigationErrorDialogs';
import {NavigationMap} from './NavigationMap';
import {NavigationMapBottomSheet} from './NavigationMapBottomSheet';
import {NavigationMapControls} from './NavigationMapControls';
import {NavigationNextTaskFloatingButton} from './NavigationNextTaskFloatingButton';
import {VehiclesNavigateToTopOverlay} from './VehiclesNavigateToTopOverlay';

/**
 * Shows a map that guides the worker from one battery swap to the next. The worker can only leave this screen by ending
 * the navigation.
 */
export function NavigationMapScreen() {
  const dispatch = useDispatch();
  const photo = useSelector(getSelectedVehiclePhoto);
  useIgnoreBackPress();
  useFocusEffect(
    useCallback(
      () => () => {
        dispatch(dismissLastCollectionAction());
        dispatch(changeScootersListVisibilityAction(false));
        dispatch(toggleMapSettingsPanelAction(false));
      },
      [dispatch],
    ),
  );
  return (
    <MapProvider>
      <StatusBar themeBehaviour="default" />
      <View style={mapScreenStyle.screen} testID={$tid.screens.CollectionMapScreen.view}>
        <NavigationMap />
        <VehiclesNavigateToTopOverlay />
        <MapControlsPosition>
          <PhotoPreview url={photo?.url} />
          <NavigationMapControls />
        </MapControlsPosition>
        <MapScreenAppBar headingType={ScreenTitleType.Navigation} leftButton="none" />
        <CollectionMainActions />
        <View style={mapScreenStyle.container}>
          <NavigationNextTaskFloatingButton />
          <NavigationMapBottomSheet />
        </View>
        <NavigationErrorDialogs />
        <MapNotifications />
      </View>
    </MapProvider>
  );
}
