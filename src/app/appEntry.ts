// The order is behaviour: locale services, then the gesture system, then the text and test ids,
// which many modules read while they load, then everything else.
import './prepareLocaleServices';
import 'react-native-gesture-handler';
import '../components/testIds/globalTestIds';

import {registerRootComponent} from 'expo';

import {AppContainer} from './AppContainer';
import {startCrashReporter} from './startCrashReporter';

startCrashReporter();
registerRootComponent(AppContainer);
