import type {Store} from 'redux';

import {setIsVehicleActionPendingAction} from '../../rdx/collection/collectVehicle/actions';
import type {RootState} from '../../rdx/rootState';

/** Loads data that an action needs. Meanwhile, the map shows a loading overlay. */
export async function loadActionData<Data>({dispatch}: Store<RootState>, load: () => Promise<Data>): Promise<Data> {
  dispatch(setIsVehicleActionPendingAction(true));
  const data = await load();
  dispatch(setIsVehicleActionPendingAction(false));
  return data;
}
