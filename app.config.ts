import type {ExpoConfig} from 'expo/config';

const env = process.env;
const port = env.PORT ?? '4000';
const apiHost = env.API_URL_SUFFIX ?? `localhost:${port}`;
const stage = env.APP_STAGE ?? 'prelive';
const androidPackage = env.ANDROID_PACKAGE ?? 'com.example.lumora.charger';
const localHosts = env.LOCAL_DEVELOPMENT_HOSTS ?? `localhost:${port},10.0.2.2:${port}`;
/** True if the API host is the development backend: `localhost` in a browser, `10.0.2.2` in the Android emulator. */
const isDevelopmentBackend = localHosts.split(',').includes(apiHost);
const developmentBackendUrl = `http://${isDevelopmentBackend ? apiHost : `localhost:${port}`}`;
const developmentStylesUrl = `${developmentBackendUrl}/__map/styles`;

/** Settings that the build writes into the manifest. See docs/release.md for a description of each one. */
const clientEnv = {
  PACKAGE_VERSION_PREFIX: env.PACKAGE_VERSION_PREFIX ?? '1',
  API_URL_SCHEME: env.API_URL_SCHEME ?? 'http',
  API_URL_SUFFIX: apiHost,
  LOCAL_DEVELOPMENT_HOSTS: localHosts,
  GATEWAY_HOST: env.GATEWAY_HOST ?? apiHost,
  APP_STAGE: stage,
  IS_E2E: env.IS_E2E ?? '',
  ANALYTICS_URL:
    env.ANALYTICS_URL ?? (isDevelopmentBackend ? `${developmentBackendUrl}/__virtual/didodovazaz/analytics` : ''),
  CRASH_REPORTER_DSN: env.CRASH_REPORTER_DSN ?? '',
  PLAY_STORE_ID: env.PLAY_STORE_ID ?? androidPackage,
  STORE_URL: env.STORE_URL ?? 'https://play.google.com',
  APP_STORE_ID: env.APP_STORE_ID ?? '',
  TEST_FLIGHT_ID: env.TEST_FLIGHT_ID ?? '',
  TRANSLATIONS_FOLDER_NAME: env.TRANSLATIONS_FOLDER_NAME ?? 'charger-app',
  MAP_TOKEN: env.MAP_TOKEN ?? '',
  MAP_STYLE_URL: env.MAP_STYLE_URL ?? `${developmentStylesUrl}/flat.json`,
  MAP_DARK_STYLE_URL: env.MAP_DARK_STYLE_URL ?? `${developmentStylesUrl}/dark-flat.json`,
  MAP_SATELLITE_STYLE_URL: env.MAP_SATELLITE_STYLE_URL ?? `${developmentStylesUrl}/satellite.json`,
  SERVICE_DESK_URL:
    env.SERVICE_DESK_URL ?? (isDevelopmentBackend ? `${developmentBackendUrl}/__virtual/didodovazaz/service-desk` : ''),
  SERVICE_DESK_COMPONENT: env.SERVICE_DESK_COMPONENT ?? 'Charger app',
  SERVICE_DESK_USER_FIELD: env.SERVICE_DESK_USER_FIELD ?? 'customfield_10001',
  BUG_REPORT_USER_URL: env.BUG_REPORT_USER_URL ?? '',
  NEWS_MEDIA_URL: env.NEWS_MEDIA_URL ?? (isDevelopmentBackend ? `${developmentBackendUrl}/__photos` : ''),
};

/** Shown until the app's first render. Follows the phone's light or dark theme. */
const splashScreen = {
  image: './src/assets/app/splash.png',
  backgroundColor: '#ffffff',
  dark: {image: './src/assets/app/splash_dark.png', backgroundColor: '#0e1010'},
  imageWidth: 180,
};

const config: ExpoConfig = {
  name: 'Lumora',
  slug: 'lumora-charger',
  version: '1.0.0',
  scheme: stage === 'prelive' ? 'vizavodoreziprelive' : 'vizavodorezi',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  icon: './src/assets/app/icon.png',
  android: {
    adaptiveIcon: {
      foregroundImage: './src/assets/app/icon_foreground.png',
      monochromeImage: './src/assets/app/icon_monochrome.png',
      backgroundColor: '#2b8659',
    },
    package: androidPackage,
    versionCode: Number(env.VERSION_CODE ?? 1),
    // If Android restored a backup on another phone, the app would assume permissions that the user hasn't granted
    // there.
    allowBackup: false,
    permissions: ['android.permission.BLUETOOTH_CONNECT', 'android.permission.BLUETOOTH_ADVERTISE'],
    // Libraries request these permissions, but the app doesn't need them.
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.SYSTEM_ALERT_WINDOW'],
  },
  plugins: [
    // Excludes the encrypted tokens from transfers to a new phone, because the new phone couldn't decrypt them.
    'expo-secure-store',
    ['expo-splash-screen', splashScreen],
    ['./plugins/withUrlSchemeQuery', 'waze'],
    './plugins/withBeaconScans',
    './plugins/withHttpClient',
    './plugins/withLatestLink',
    './plugins/withScreenSettings',
  ],
  web: {favicon: './src/assets/app/icon.png', bundler: 'metro', output: 'single'},
  extra: {clientEnv: {android: clientEnv}},
};

export default config;
