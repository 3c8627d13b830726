import {shallowEqual, useSelector} from 'react-redux';

import type {RootState} from '../../rdx/rootState';
import {
  getSafetyCheckCancelStatus,
  getSafetyCheckCompleteStatus,
  getSafetyCheckStartStatus,
  getUnlockedUntil,
  getVehicleLockStatus,
  getVehicleUnlockStatus,
} from '../../rdx/safetyCheck/selectors';

const selectAll = (state: RootState) => ({
  ...getSafetyCheckStartStatus(state),
  ...getSafetyCheckCancelStatus(state),
  ...getSafetyCheckCompleteStatus(state),
  ...getVehicleLockStatus(state),
  ...getVehicleUnlockStatus(state),
  unlockedUntil: getUnlockedUntil(state),
});

export const useSafetyCheckState = () => useSelector(selectAll, shallowEqual);
