import '../platform/webPolyfills';

import {intlPolyfills} from '../platform/intlPolyfills';

intlPolyfills.load();
