import {useSelector} from 'react-redux';

import {VehicleFeatureEnum} from '../../../gen/didodoVazaz/enums/VehicleFeatureEnum';
import type {IotStatus} from '../../../gen/didodoVazaz/records/IotStatus';
import type {RootState} from '../../../rdx/rootState';
import {selectIotStatus} from '../../../rdx/service/iotLogs/selectors';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {selectVehicleDetailsByUuid} from '../../../rdx/vehicle/details/selectors';
import {vehicleHasFeature} from '../../../rdx/vehicle/vehicleRecords';

const CAMERA_FEATURE_MASK = 2;

const isCameraSupported = (status?: IotStatus) =>
  String(status?.featSet1Supported) === '1' && (Number(status?.['aiot.supportedFeatures']) & CAMERA_FEATURE_MASK) !== 0;

/** Returns the vehicle under repair, its cached details and its equipment. */
export function useRepairCardVehicle() {
  const vehicle = useSelector(selectReportedVehicle);
  const details = useSelector((state: RootState) => selectVehicleDetailsByUuid(state, vehicle?.uuid));
  const iotStatus = useSelector(selectIotStatus);
  const hasFeature = (feature: VehicleFeatureEnum) => details !== null && vehicleHasFeature(details, feature);
  const hasAiModule = hasFeature(VehicleFeatureEnum.AI_MODULE);
  return {
    vehicle,
    details,
    hasHelmet: hasFeature(VehicleFeatureEnum.HELMET),
    hasCableLock: hasFeature(VehicleFeatureEnum.CABLE_LOCK),
    hasAiModule,
    isCameraUsable: hasAiModule && isCameraSupported(iotStatus),
  };
}
