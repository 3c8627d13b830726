import partition from 'lodash/partition';
import {useMemo} from 'react';
import {useSelector} from 'react-redux';

import type {VehicleType} from '../../gen/didodoVazaz/enums/VehicleType';
import {
  selectDeploySessionFailedDeploysMap,
  selectDeploySessionScannedVehiclesMap,
  selectDeploySessionSubmittedVehiclesMap,
  selectIsDeploySessionFinishSuccess,
} from '../../rdx/deploy/deploySession/selectors';
import {selectVehicleDetailsByIdentifierMap} from '../../rdx/vehicle/details/selectors';

export interface DeploySessionVehicle {
  id: number;
  uuid: string;
  vehicle_type?: VehicleType;
  /** Battery charge in percent. */
  vehicle_charge: number;
  /** Undefined once the session has finished. */
  unlocked_until?: number;
  /** Undefined until the session has finished. */
  is_deployed?: boolean;
  failed_reason?: string;
}

/**
 * Returns the session's vehicles: first those that couldn't be deployed, then the others. Both groups are sorted by ID.
 */
export function useDeploySessionVehiclesList(): DeploySessionVehicle[] {
  const isFinished = useSelector(selectIsDeploySessionFinishSuccess);
  const scannedVehicles = useSelector(selectDeploySessionScannedVehiclesMap);
  const finishedVehicles = useSelector(selectDeploySessionSubmittedVehiclesMap);
  const details = useSelector(selectVehicleDetailsByIdentifierMap);
  const failedDeploys = useSelector(selectDeploySessionFailedDeploysMap);
  return useMemo(() => {
    const vehicles = Object.values(scannedVehicles).flatMap((preparation): DeploySessionVehicle[] => {
      const {vehicle_id: id, vehicle_charge, unlocked_until} = preparation;
      const {uuid, vehicle_type} = details[id] ?? {};
      if (!uuid) return [];
      const failed_reason = failedDeploys[uuid]?.fail_reason_message;
      return [
        {
          id,
          uuid,
          vehicle_type,
          vehicle_charge,
          failed_reason,
          ...(isFinished ? {is_deployed: id in finishedVehicles && !failed_reason} : {unlocked_until}),
        },
      ];
    });
    return partition(vehicles, vehicle => vehicle.failed_reason || vehicle.is_deployed === false).flat();
  }, [isFinished, scannedVehicles, finishedVehicles, details, failedDeploys]);
}
