import {getAppVersion} from '../../platform/appInfo';
import {clientEnv} from './clientEnv';

/** Fixed settings of the app. Durations are in milliseconds and distances in meters, unless the name says otherwise. */
export const appConfig = {
  appName: 'Lumora',
  appSchemePrefix: 'vizavodorezi://',
  version: getAppVersion(clientEnv.PACKAGE_VERSION_PREFIX),
  appStoreLocale: 'us',
  playStoreId: clientEnv.PLAY_STORE_ID ?? '',
  appDetails: {
    playStoreId: clientEnv.PLAY_STORE_ID ?? '',
    appStoreId: Number(clientEnv.APP_STORE_ID ?? 0),
    testFlightId: clientEnv.TEST_FLIGHT_ID ?? '',
  },

  defaultLocale: 'en-US',
  defaultLanguageCode: 'en',
  translations: {
    projectName: 'ridadu-rer-orovazi',
    folderName: clientEnv.TRANSLATIONS_FOLDER_NAME ?? '',
  },

  serviceDeskUrl: clientEnv.SERVICE_DESK_URL ?? '',
  serviceDeskId: 2,
  bugReportRequestTypeId: '2116',
  bugReportTitles: {
    live: 'Internal bug report - Charger Android',
    prelive: 'Internal bug report - Charger Android (Prelive)',
  },
  bugReportComponent: clientEnv.SERVICE_DESK_COMPONENT ?? '',
  bugReportUserField: clientEnv.SERVICE_DESK_USER_FIELD ?? '',
  bugReportUserUrl: clientEnv.BUG_REPORT_USER_URL ?? '',

  userType: 'charger',
  userIdKey: 'charger_id',
  sessionIdValiditySeconds: 3600,

  baseUrl: `${clientEnv.API_URL_SCHEME}://${clientEnv.API_URL_SUFFIX}`,
  localDevelopment: {
    hosts: clientEnv.LOCAL_DEVELOPMENT_HOSTS?.split(',') ?? [],
    gatewayHost: clientEnv.GATEWAY_HOST ?? '',
  },
  apiUrlSuffix: clientEnv.API_URL_SUFFIX ?? '',
  apiClientOptions: {shardingStrategy: 'URL'},

  mapbox: {
    key: clientEnv.MAP_TOKEN ?? '',
    zelvoCustomStyleUrl: clientEnv.MAP_STYLE_URL ?? '',
    darkMode: clientEnv.MAP_DARK_STYLE_URL ?? '',
    satelliteStyleUrl: clientEnv.MAP_SATELLITE_STYLE_URL ?? '',
    styleUrl_legacy: '',
  },
  newsMediaUrl: clientEnv.NEWS_MEDIA_URL ?? '',

  defaultZoom: 15,
  minimalZoomLevel: 2,

  positionSensor: {
    distanceFilter: 0.25,
    interval: 3000,
    fastestInterval: 1500,
    timeout: 120000,
    maximumAge: 1500,
  },
  geolocationPositionErrorTimeout: 1000,
  geolocationMaximumAge: 5000,
  geolocationUpdateInterval: 3000,
  geolocationUpdateTimeout: 60000,
  geolocationDistanceFilter: 0.25,

  lostVehicleSearch: {
    updateInterval: 500,
    lostSignalTimeout: 5000,
    logDebounceTime: 5000,
    cleanupInterval: 30000,
    cleanupDistance: 500,
    scaleDistance: 50,
  },

  vehiclesPollingInterval: 10000,
  filtersPollingInterval: 30000,
  vehicleDetailsPollingInterval: 10000,
  vehicleRingingInterval: 3000,
  vehicleRingingMaxDuration: 30000,
  unlockCountDownTimerBuffer: 3000,
  storeLocationInterval: 10000,
  chargerLocationsPollingInterval: 10000,
  cityAreasPollingInterval: 1800000,
  deploymentSpotPollingInterval: 10000,
  deploySessionClusteredPhotosPollingInterval: 300000,

  vehicleAuthCodeLength: 7,
  defaultSparePartsMaxCount: 12,
  nearbyDeployedScootersVisible: 5,
  loadingScreenDuration: 3000,
  undoPopupDuration: 6000,
} as const;

export type AppConfig = typeof appConfig;
