import type {ReactNode} from 'react';
import {useSelector} from 'react-redux';

import {selectIsBugButtonEnabled} from '../../rdx/charger/selectors';

/** Draws its children only where the server offers the bug button. */
export const BugButtonGateway = ({children}: {children: ReactNode}) =>
  useSelector(selectIsBugButtonEnabled) ? children : null;
