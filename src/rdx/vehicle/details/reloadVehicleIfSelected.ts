import type {UnknownAction} from 'redux';

import type {RootState} from '../../rootState';
import {selectIsUUIDTheSameAsSelected} from '../selectors';
import {makeVehicleHandleForUuid} from '../vehicleHandles';
import {getVehicleDetailsAsyncAction} from './actions';

/** Asks what is true about the vehicle while its card is open. The request would drop that for another card. */
export const reloadVehicleIfSelected = (uuid: string, state: RootState): UnknownAction[] =>
  selectIsUUIDTheSameAsSelected(state, uuid)
    ? [getVehicleDetailsAsyncAction.request({vehicleHandle: makeVehicleHandleForUuid(uuid), inBackground: true})]
    : [];
