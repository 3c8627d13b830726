import type {ReactNode} from 'react';
import {useSelector} from 'react-redux';

import {selectIsBugButtonEnabled} from '../../rdx/charger/selectors';

/** Renders its children only if the server has enabled the bug button. */
export function BugButtonGateway({children}: {children: ReactNode}) {
  const isEnabled = useSelector(selectIsBugButtonEnabled);
  return isEnabled ? children : null;
}
