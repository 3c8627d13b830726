import {useFocusEffect, useNavigation} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {MapProvider} from '../../components/map/MapProvider';
import {mapScreenStyle} from '../../components/mapScreen/mapScreenStyle';
import {Accent} from '../../components/screen/Accent';
import {FloatingAppBar} from '../../components/screen/FloatingAppBar';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {
  dismissGetAreasWithSchedulesErrorAction,
  getAreasWithSchedulesAsyncAction,
  startPollingAreasWithSchedulesAction,
  stopPollingAreasWithSchedulesAction,
} from '../../rdx/responsibilityAreas/actions';
import {
  selectAreAreasLoaded,
  selectAreasError,
  selectAreasList,
  selectIsAreasLoading,
} from '../../rdx/responsibilityAreas/selectors';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {AreasMap} from './AreasMap';
import {AreasMapBottomSheet} from './AreasMapBottomSheet';
import {AreasSchedules} from './AreasSchedules';
import {useRemoveScheduleAction} from './useRemoveScheduleAction';

/** Shows which drivers are responsible for which areas. */
export function ResponsibilityAreasScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const areas = useSelector(selectAreasList);
  const areAreasLoading = useSelector(selectIsAreasLoading);
  const areAreasLoaded = useSelector(selectAreAreasLoaded);
  const areasError = useSelector(selectAreasError);
  const {action: removeSchedule, dialog: removalDialog} = useRemoveScheduleAction();
  // Pressing an area on the map filters the sheet, and expanding an area in the sheet moves the map. These selections
  // are separate, so that one doesn't trigger the other.
  const [sheetAreaId, setSheetAreaId] = useState<number | null>(null);
  const [mapAreaId, setMapAreaId] = useState<number | null>(null);

  // Restart polling when the worker returns from a form, so that the areas are up to date. Don't stop it when they open
  // one, because that would drop the response to a pending reload.
  useFocusEffect(useCallback(() => void dispatch(startPollingAreasWithSchedulesAction()), [dispatch]));
  useUnmount(() => dispatch(stopPollingAreasWithSchedulesAction()));

  return (
    <View style={mapScreenStyle.screen}>
      <MapProvider>
        <AreasMap selectedAreaId={mapAreaId} onCityAreaPress={setSheetAreaId} />
        <FloatingAppBar accent={Accent.DARK} headingType={ScreenTitleType.ResponsibilityAreas} leftButton="menu" />
        <View style={mapScreenStyle.container}>
          <AreasMapBottomSheet>
            <AreasSchedules
              data={areas}
              isLoading={areAreasLoading}
              isLoaded={areAreasLoaded}
              onTryAgainPress={() => dispatch(getAreasWithSchedulesAsyncAction.request())}
              selectedAreaId={sheetAreaId}
              onResetSelectedAreaPress={() => setSheetAreaId(null)}
              onAreaSelect={setMapAreaId}
              onAddSchedulePress={areaId => navigation.navigate('ResponsibilityAreaDriverSelectScreen', {areaId})}
              onEditSchedulePress={(areaId, scheduleId) =>
                navigation.navigate('ResponsibilityAreaScheduleUpdateScreen', {areaId, scheduleId})
              }
              onRemoveSchedulePress={removeSchedule}
            />
          </AreasMapBottomSheet>
        </View>
      </MapProvider>
      {removalDialog}
      {/* Must come after `removalDialog` to appear on top of it, because polling can fail while that dialog is open. */}
      <DismissibleErrorDialog
        error={areasError}
        onDismiss={() => dispatch(dismissGetAreasWithSchedulesErrorAction())}
      />
    </View>
  );
}
