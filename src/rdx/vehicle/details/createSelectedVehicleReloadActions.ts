import type {UnknownAction} from 'redux';

import type {RootState} from '../../rootState';
import {selectIsUUIDTheSameAsSelected} from '../selectors';
import {makeVehicleHandleForUuid} from '../vehicleHandles';
import {getVehicleDetailsAsyncAction} from './actions';

/**
 * Reloads the vehicle if its card is open. For other vehicles, the request could replace the one that the open card is
 * waiting for.
 */
export const createSelectedVehicleReloadActions = (uuid: string, state: RootState): UnknownAction[] =>
  selectIsUUIDTheSameAsSelected(state, uuid)
    ? [getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForUuid(uuid), inBackground: true})]
    : [];
