import 'react-native-url-polyfill/auto';
import 'react-native-get-random-values';

import {localeServices} from '../platform/localeServices';
import {fixDefaultTimezone} from './fixDefaultTimezone';

localeServices.load();
fixDefaultTimezone();
