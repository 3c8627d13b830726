import {combineReducers} from 'redux';

import {AsyncStorageKeys} from '../utils/asyncStorage/AsyncStorageKeys';
import {activeCityReducer} from './activeCity/reducer';
import {appMeasurementSystemReducer} from './appMeasurementSystem/reducer';
import {appPermissionsReducer} from './appPermissions/reducer';
import {appStateReducer} from './appState/reducer';
import {appThemeReducer} from './appTheme/reducer';
import {areasStatisticsReducer} from './areasStatistics/reducer';
import {batteryInventoryReducer} from './batteryInventory/reducer';
import {bluetoothReducer} from './bluetooth/reducer';
import {bugButtonReducer} from './bugButton/reducer';
import {cameraReducer} from './camera/reducer';
import {chargerReducer} from './charger/reducer';
import {chagersReducer} from './chargers/reducer';
import {checkInReducer} from './checkIn/reducer';
import {cityAreaReducer} from './cityArea/reducer';
import {collectionReducer} from './collection/reducer';
import {deploymentStateReducer} from './deploy/reducer';
import {externalMapsAppReducer} from './externalMapsApp/reducer';
import {failuresReducer} from './failures/reducer';
import {flagsReducer} from './flags/flagsService';
import {localeReducer} from './locale/reducer';
import {mapReducer} from './map/reducer';
import {netInfoReducer} from './netInfo/reducer';
import {newsReducer} from './news/reducer';
import {officialsInspectionReducer} from './officialsInspection/reducer';
import {passwordResetReducer} from './passwordReset/reducer';
import {positionReducer} from './position/reducer';
import {profileReducer} from './profile/reducer';
import {rebalanceReducer} from './rebalance/reducer';
import {reportIssuesReducer} from './reportIssues/reducer';
import {responsibilityAreasReducer} from './responsibilityAreas/reducer';
import {safetyCheckReducer} from './safetyCheck/reducer';
import {searchReportReducer} from './searchReport/reducer';
import {serviceReducer} from './service/reducer';
import {sessionReducer} from './session/reducer';
import {statisticsReducer} from './statistics/reducer';
import {persistSlice} from './store/persistSlice';
import {resetOnWorkerChange} from './store/resetOnWorkerChange';
import {tasksNavigationReducer} from './tasksNavigation/reducer';
import {undoPopupReducer} from './undoPopup/reducer';
import {vehicleReducer} from './vehicle/reducer';

export const rootReducer = combineReducers({
  position: positionReducer,
  appTheme: persistSlice(AsyncStorageKeys.APP_THEME, appThemeReducer, ['userPreferredAppearance']),
  appPermissions: persistSlice(AsyncStorageKeys.APP_PERMISSIONS, appPermissionsReducer),
  session: sessionReducer,
  profile: persistSlice(AsyncStorageKeys.PROFILE, profileReducer, ['userProfile']),
  netInfo: netInfoReducer,
  appState: appStateReducer,
  locale: persistSlice(AsyncStorageKeys.LANGUAGE_LOCALE, localeReducer, ['locale']),
  collection: collectionReducer,
  externalMapsApp: externalMapsAppReducer,
  activeCity: persistSlice(AsyncStorageKeys.ACTIVE_CITY, activeCityReducer, ['selected']),
  cityArea: persistSlice(AsyncStorageKeys.CITY_AREA, cityAreaReducer, ['isVisible', 'filters']),
  map: persistSlice(AsyncStorageKeys.MAP, mapReducer, ['mapType']),
  appMeasurementSystem: appMeasurementSystemReducer,
  charger: persistSlice(AsyncStorageKeys.CHARGER, chargerReducer, ['featureFlagsOverride']),
  camera: persistSlice(AsyncStorageKeys.CAMERA, cameraReducer),
  tasksNavigation: tasksNavigationReducer,
  flags: flagsReducer,
  bluetooth: bluetoothReducer,
  passwordReset: passwordResetReducer,
  news: persistSlice(AsyncStorageKeys.NEWS, newsReducer),
  bugButton: persistSlice(AsyncStorageKeys.BUG_BUTTON, bugButtonReducer),
  ...resetOnWorkerChange({
    service: serviceReducer,
    reportIssues: reportIssuesReducer,
    deployment: deploymentStateReducer,
    rebalance: rebalanceReducer,
    vehicle: vehicleReducer,
    failures: failuresReducer,
    undoPopup: undoPopupReducer,
    safetyCheck: safetyCheckReducer,
    chargers: chagersReducer,
    statistics: statisticsReducer,
    checkIn: checkInReducer,
    searchReport: searchReportReducer,
    batteryInventory: batteryInventoryReducer,
    responsibilityAreas: responsibilityAreasReducer,
    officialsInspection: officialsInspectionReducer,
    areasStatistics: areasStatisticsReducer,
  }),
});
