// Keep these imports first and in this order. Other modules need what they set up, such as the global message IDs, as
// soon as they load.
import './loadIntlPolyfills';
import 'react-native-gesture-handler';
import '../i18n/globalMessageIds';
import '../components/testIds/globalTestIds';

import {registerRootComponent} from 'expo';

import {registerBeaconSource} from '../platform/beacons/registerBeaconSource';
import {enableKeyboardControlForSwitches} from '../platform/enableKeyboardControlForSwitches';
import {keepLayoutOfCoveredScreens} from '../platform/keepLayoutOfCoveredScreens';
import {simulatePhone} from '../platform/simulatePhone';
import {setAnalyticsUrl} from '../utils/analytics/analyticsService';
import {AppContainer} from './AppContainer';
import {appConfig} from './config/appConfig';
import {clientEnv} from './config/clientEnv';
import {startCrashReporter} from './startCrashReporter';

startCrashReporter();
setAnalyticsUrl(clientEnv.ANALYTICS_URL);
if (__DEV__ || appConfig.localDevelopment.hosts.includes(appConfig.apiUrlSuffix)) {
  registerBeaconSource();
  simulatePhone();
}
enableKeyboardControlForSwitches();
keepLayoutOfCoveredScreens();
registerRootComponent(AppContainer);
