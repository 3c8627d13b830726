import {credentialsEpic} from '../session/credentialsEpic';
import {sessionEpic} from '../session/sessionEpic';
import {activeCityEpic} from './activeCity/epics';
import {appPermissionsEpics} from './appPermissions/epics';
import {rootAppStateEpic} from './appState/epics';
import {areasStatisticsEpics} from './areasStatistics/epics';
import {authEpic} from './auth/epics';
import {batteryInventoryEpic} from './batteryInventory/epics';
import {bleEpics} from './bluetooth/epics';
import {chargerEpic} from './charger/epics';
import {chargersEpic} from './chargers/epics';
import {checkInEpics} from './checkIn/epics';
import {cityAreaEpic} from './cityArea/epics';
import {collectionEpic} from './collection/epics';
import {deploymentEpic} from './deploy/epics';
import {externalMapsAppEpic} from './externalMapsApp/epics';
import {reloadAfterErrorDismissedEpic} from './failures/epics';
import type {AppEpic} from './helpers/epics';
import {notificationsEpic} from './notifications/epics';
import {officialsInspectionEpic} from './officialsInspection/epics';
import {passwordResetEpics} from './passwordReset/epics';
import {positionEpic} from './position/epics';
import {profileEpic} from './profile/epics';
import {rebalanceEpics} from './rebalance/epics';
import {reportIssuesEpic} from './reportIssues/epics';
import {responsibilityAreasEpic} from './responsibilityAreas/epics';
import {safetyCheckEpic} from './safetyCheck/epics';
import {searchReportEpic} from './searchReport/epics';
import {serviceEpic} from './service/epics';
import {sparePartsEpic} from './service/spareParts/epics';
import {statisticsEpic} from './statistics/epics';
import {restartOnWorkerChange} from './store/resetOnWorkerChange';
import {restartEpicsOnError} from './store/restartEpicsOnError';
import {tasksNavigationEpic} from './tasksNavigation/epics';
import {vehicleEpic} from './vehicle/epics';

/** Epics that keep running when a worker logs in or out. They receive each action in this order. */
const permanentEpics: AppEpic[] = [
  authEpic,
  credentialsEpic,
  sessionEpic,
  cityAreaEpic,
  notificationsEpic,
  positionEpic,
  profileEpic,
  rootAppStateEpic,
  externalMapsAppEpic,
  activeCityEpic,
  chargerEpic,
  bleEpics,
  passwordResetEpics,
  appPermissionsEpics,
];

/** Epics that restart when another worker may be using the phone. */
const perWorkerEpics: AppEpic[] = [
  reloadAfterErrorDismissedEpic,
  collectionEpic,
  deploymentEpic,
  rebalanceEpics,
  serviceEpic,
  sparePartsEpic,
  reportIssuesEpic,
  safetyCheckEpic,
  vehicleEpic,
  chargersEpic,
  statisticsEpic,
  checkInEpics,
  searchReportEpic,
  batteryInventoryEpic,
  tasksNavigationEpic,
  responsibilityAreasEpic,
  officialsInspectionEpic,
  areasStatisticsEpics,
];

export const rootEpic = restartEpicsOnError([...permanentEpics, restartOnWorkerChange(perWorkerEpics)]);
