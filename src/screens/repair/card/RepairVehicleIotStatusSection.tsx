import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {iotStatusAsyncActions} from '../../../rdx/service/iotLogs/actions';
import {selectIotErrors, selectIotStatus} from '../../../rdx/service/iotLogs/selectors';
import {formatDateTimeWithSeconds} from '../../../utils/formatDateTime';
import {RepairVehicleIotSection} from '../iot/RepairVehicleIotSection';

/**
 * Shows whether the vehicle's IoT module has an active error. Unlike the IoT logs screen, this fetches the status only
 * once per vehicle.
 */
export function RepairVehicleIotStatusSection({vehicleUuid}: {vehicleUuid?: string | null}) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const lastStatus = useSelector(selectIotStatus);
  const lastErrors = useSelector(selectIotErrors);
  // Without a UUID, no status is fetched. Ignore the status in the store, because it may belong to another vehicle.
  const status = vehicleUuid ? lastStatus : undefined;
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
