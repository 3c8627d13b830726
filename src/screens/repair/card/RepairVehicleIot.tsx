/*
 * Fills the repair card's IoT section from the store. A new vehicle UUID triggers a status
 * request, and the stored status and errors then set the section's flag, error key and time. A
 * press opens the logs screen for the same vehicle.
 */
import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {iotStatusAsyncActions} from '../../../rdx/service/iotLogs/actions';
import {selectIotErrors, selectIotStatus} from '../../../rdx/service/iotLogs/selectors';
import {formatDateTimeWithSeconds} from '../../../utils/formatDateTime';
import {RepairVehicleIotSection} from '../iot/RepairVehicleIotSection';

/** Asks for the IoT status once for each vehicle. */
export function RepairVehicleIot({vehicleUuid}: {vehicleUuid?: string | null}) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const lastStatus = useSelector(selectIotStatus);
  const lastErrors = useSelector(selectIotErrors);
  // Nothing is asked for a vehicle without a code: what is stored is another one's.
  const status = vehicleUuid ? lastStatus : undefined;
  // Takes the first entry of the list. If the list is absent or empty, both the error key and its
  // time are undefined.
  const latestError = vehicleUuid ? lastErrors?.[0] : undefined;
  useEffect(() => {
    if (vehicleUuid) dispatch(iotStatusAsyncActions.request({vehicle_uuid: vehicleUuid}));
  }, [vehicleUuid, dispatch]);
  return (
    <RepairVehicleIotSection
      hasActiveError={Boolean(status?.scooterError)}
      iotError={latestError?.errorKey}
      iotErrorTs={latestError?.timestamp ? formatDateTimeWithSeconds(latestError.timestamp * 1000) : undefined}
      onPress={() => vehicleUuid && navigation.navigate('IotLogsScreen', {uuid: vehicleUuid, iotId: null})}
    />
  );
}
