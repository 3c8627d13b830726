import {useContext} from 'react';

import {UIKitProviderRootContext} from './UIKitProviderRootContext';

export function useUIKitContext() {
  return useContext(UIKitProviderRootContext);
}
