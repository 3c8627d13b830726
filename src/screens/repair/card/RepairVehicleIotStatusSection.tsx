import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {iotStatusAsyncActions} from '../../../rdx/service/iotLogs/actions';
import {selectActiveIotErrorEntry, selectIotStatus} from '../../../rdx/service/iotLogs/selectors';
import {formatDateTimeWithSeconds} from '../../../utils/formatDateTime';
import {RepairVehicleIotSection} from '../iot/RepairVehicleIotSection';

/**
 * Shows whether the vehicle's IoT module has an active error. Unlike the IoT logs screen, this doesn't poll the status.
 * It's fetched once per vehicle, and again when the mechanic pulls to refresh.
 */
export function RepairVehicleIotStatusSection({vehicleUuid}: {vehicleUuid?: string | null}) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const lastStatus = useSelector(selectIotStatus);
  const lastActiveError = useSelector(selectActiveIotErrorEntry);
  // Without a UUID, no status is fetched. Ignore the status in the store, because it may belong to another vehicle.
  const status = vehicleUuid ? lastStatus : undefined;
  const activeError = vehicleUuid ? lastActiveError : undefined;
  useEffect(() => {
    if (vehicleUuid) dispatch(iotStatusAsyncActions.request({vehicle_uuid: vehicleUuid}));
  }, [vehicleUuid, dispatch]);
  return (
    <RepairVehicleIotSection
      hasActiveError={status && Boolean(status.scooterError)}
      iotError={activeError?.errorKey ?? `E${status?.scooterError}`}
      iotErrorTs={activeError?.timestamp ? formatDateTimeWithSeconds(activeError.timestamp * 1000) : undefined}
      onPress={() => vehicleUuid && navigation.navigate('IotLogsScreen', {uuid: vehicleUuid, iotId: null})}
    />
  );
}
