import '../platform/webPolyfills';

import {localeServices} from '../platform/localeServices';

localeServices.load();
