import '../platform/webStandards';

import {localeServices} from '../platform/localeServices';

localeServices.load();
