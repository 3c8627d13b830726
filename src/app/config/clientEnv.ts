import Constants from 'expo-constants';

/** Values that the build writes into the app's manifest (see app.config.ts). */
export interface ClientEnv {
  PACKAGE_VERSION_PREFIX?: string;
  API_URL_SCHEME?: string;
  API_URL_SUFFIX?: string;
  LOCAL_DEVELOPMENT_HOSTS?: string;
  GATEWAY_HOST?: string;
  APP_STAGE?: string;
  IS_E2E?: string;
  ANALYTICS_URL?: string;
  CRASH_REPORTER_DSN?: string;
  PLAY_STORE_ID?: string;
  STORE_URL?: string;
  APP_STORE_ID?: string;
  TEST_FLIGHT_ID?: string;
  TRANSLATIONS_FOLDER_NAME?: string;
  SERVICE_DESK_URL?: string;
  SERVICE_DESK_COMPONENT?: string;
  SERVICE_DESK_USER_FIELD?: string;
  BUG_REPORT_USER_URL?: string;
  NEWS_MEDIA_URL?: string;
  MAP_TOKEN?: string;
  MAP_STYLE_URL?: string;
  MAP_DARK_STYLE_URL?: string;
  MAP_SATELLITE_STYLE_URL?: string;
}

// The build only writes settings for Android, so the browser version uses them too.
export const clientEnv: ClientEnv = Constants.expoConfig?.extra?.clientEnv?.android ?? {};
