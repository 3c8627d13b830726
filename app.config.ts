import type {ExpoConfig} from 'expo/config';

const env = process.env;
const port = env.PORT ?? '4000';
const stage = env.APP_STAGE ?? 'prelive';

/** Values that the build writes into the manifest; the table of them stands in the README. */
const clientEnv = {
  PACKAGE_VERSION_PREFIX: env.PACKAGE_VERSION_PREFIX ?? '1',
  API_URL_SCHEME: env.API_URL_SCHEME ?? 'http',
  API_URL_SUFFIX: env.API_URL_SUFFIX ?? `localhost:${port}`,
  APP_STAGE: stage,
  IS_E2E: env.IS_E2E ?? '',
  CRASH_REPORTER_DSN: env.CRASH_REPORTER_DSN ?? '',
};

const config: ExpoConfig = {
  name: 'Lumora',
  slug: 'lumora-charger',
  version: '1.0.0',
  scheme: stage === 'prelive' ? 'vizavodoreziprelive' : 'vizavodorezi',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  android: {package: env.ANDROID_PACKAGE ?? 'com.example.lumora.charger'},
  // Keeps the encrypted tokens out of the phone's backup.
  plugins: ['expo-secure-store'],
  web: {bundler: 'metro', output: 'single'},
  extra: {clientEnv: {android: clientEnv}},
};

export default config;
