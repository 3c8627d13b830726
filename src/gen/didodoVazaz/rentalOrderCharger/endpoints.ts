import {chargerEndpoints} from './chargerEndpoints';
import {checkInEndpoints} from './checkInEndpoints';
import {collectEndpoints} from './collectEndpoints';
import {deployEndpoints} from './deployEndpoints';
import {deploySessionEndpoints} from './deploySessionEndpoints';
import {mechanicStatisticsEndpoints} from './mechanicStatisticsEndpoints';
import {onStreetRepairEndpoints} from './onStreetRepairEndpoints';
import {patrolEndpoints} from './patrolEndpoints';
import {safetyCheckEndpoints} from './safetyCheckEndpoints';
import {searchReportEndpoints} from './searchReportEndpoints';
import {serviceEndpoints} from './serviceEndpoints';
import {serviceIotEndpoints} from './serviceIotEndpoints';
import {serviceSparePartsEndpoints} from './serviceSparePartsEndpoints';
import {serviceTriageEndpoints} from './serviceTriageEndpoints';
import {shiftScheduleEndpoints} from './shiftScheduleEndpoints';
import {statisticsEndpoints} from './statisticsEndpoints';
import {transitEndpoints} from './transitEndpoints';
import {unloadEndpoints} from './unloadEndpoints';
import {vehicleEndpoints} from './vehicleEndpoints';

export const endpoints = {
  ...chargerEndpoints,
  ...checkInEndpoints,
  ...collectEndpoints,
  ...deployEndpoints,
  ...deploySessionEndpoints,
  ...mechanicStatisticsEndpoints,
  ...onStreetRepairEndpoints,
  ...patrolEndpoints,
  ...safetyCheckEndpoints,
  ...searchReportEndpoints,
  ...serviceEndpoints,
  ...serviceIotEndpoints,
  ...serviceSparePartsEndpoints,
  ...serviceTriageEndpoints,
  ...shiftScheduleEndpoints,
  ...statisticsEndpoints,
  ...transitEndpoints,
  ...unloadEndpoints,
  ...vehicleEndpoints,
};
