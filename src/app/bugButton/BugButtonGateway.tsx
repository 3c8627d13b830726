import type {ReactNode} from 'react';
import {useSelector} from 'react-redux';

import {selectIsBugButtonEnabled} from '../../rdx/charger/selectors';

/** Renders its children only if the server has enabled the bug button. */
export const BugButtonGateway = ({children}: {children: ReactNode}) =>
  useSelector(selectIsBugButtonEnabled) ? children : null;
