import '../platform/webStandards';

import {localeServices} from '../platform/localeServices';
import {fixDefaultTimezone} from './fixDefaultTimezone';

localeServices.load();
fixDefaultTimezone();
