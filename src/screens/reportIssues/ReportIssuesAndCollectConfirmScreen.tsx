import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {returnToMap} from '../../app/navigation/returnToMap';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {useHardwareBackPress} from '../../components/screen/useHardwareBackPress';
import {YesNoSwitch} from '../../components/screen/YesNoSwitch';
import {CollectNoIllustration, CollectYesIllustration} from '../../components/vehicleIssues/collectIllustrations';
import {isWrongStateError} from '../../rdx/api/ErrorResponse';
import {collectVehicleDismissErrorAction} from '../../rdx/collection/collectVehicle/actions';
import {
  selectOnStreetRepairCancelError,
  selectOnStreetRepairCancelInProgress,
  selectOnStreetRepairCancelSuccessful,
  selectOnStreetRepairVehicleUuid,
} from '../../rdx/collection/onStreetRepair/selectors';
import {isHatchScreenOpen} from '../../rdx/collection/swapBattery/isHatchScreenOpen';
import {clearReportIssuesStateAction, confirmIssuesReportAction} from '../../rdx/reportIssues/actions';
import {
  selectIsVehicleIssuesReportInProgress,
  selectIsVehicleIssuesReportSucceed,
  selectVehicleIssuesReportError,
} from '../../rdx/reportIssues/selectors';
import type {RootState} from '../../rdx/rootState';

/**
 * Returns the status of the report request. If the vehicle is being repaired on the street, the report is sent by
 * canceling the repair, so this returns the status of the cancellation.
 */
function useReportStatus(vehicleUuid: string) {
  const isInRepair = useSelector((state: RootState) => selectOnStreetRepairVehicleUuid(state) === vehicleUuid);
  const isInProgress = useSelector(
    isInRepair ? selectOnStreetRepairCancelInProgress : selectIsVehicleIssuesReportInProgress,
  );
  const isSuccessful = useSelector(
    isInRepair ? selectOnStreetRepairCancelSuccessful : selectIsVehicleIssuesReportSucceed,
  );
  const error = useSelector(isInRepair ? selectOnStreetRepairCancelError : selectVehicleIssuesReportError);
  return {isInProgress, isSuccessful, error};
}

export function ReportIssuesAndCollectConfirmScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const {vehicleUuid} = useRoute<RouteProp<AppParamList, 'ReportIssuesAndCollectConfirmScreen'>>().params;
  const {isInProgress, isSuccessful, error} = useReportStatus(vehicleUuid);
  // The store keeps the error until the next attempt. If there is one when this screen opens, the worker has already
  // dismissed it, gone back and submitted the issues again.
  const [dismissedError, setDismissedError] = useState(error);

  const leave = useCallback(() => {
    returnToMap();
    dispatch(clearReportIssuesStateAction());
  }, [dispatch]);
  useEffect(() => {
    if (isSuccessful) leave();
  }, [isSuccessful, leave]);
  const dismissError = () => {
    // After "Yes", the error is also stored as a collection error. Dismiss that one as well, otherwise the map would
    // show it again.
    dispatch(collectVehicleDismissErrorAction());
    // Stay here, so that the worker can answer again without losing the selected issues. Leave if the repair is already
    // over, or if the worker has to return to the screen for the open battery hatch.
    if (isWrongStateError(error) || isHatchScreenOpen()) leave();
    else setDismissedError(error);
  };
  // Block the back button while the report is being sent. Otherwise the worker could send the same report again.
  useHardwareBackPress(() => isInProgress);

  const confirm = (to_collect: boolean) => {
    if (!isInProgress && !isSuccessful) dispatch(confirmIssuesReportAction({vehicle_uuid: vehicleUuid, to_collect}));
  };
  return (
    <View style={styles.screen}>
      <YesNoSwitch
        titleIntlId={$tk.views.ReportIssuesAndCollectConfirmScreen.title}
        messageIntlId={$tk.views.ReportIssuesAndCollectConfirmScreen.message}
        noImage={<CollectNoIllustration />}
        yesImage={<CollectYesIllustration />}
        onNoPress={() => confirm(false)}
        onYesPress={() => confirm(true)}
        onBackPress={() => navigation.goBack()}
      />
      {isInProgress && <LoadingOverlay />}
      <DismissibleErrorDialog error={error === dismissedError ? undefined : error} onDismiss={dismissError} />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
