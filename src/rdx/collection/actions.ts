import {createAction} from '../helpers/actions';

export const rescheduleCollectableVehiclesPollingAction = createAction<{startImmediately: boolean}>(
  '@collection/RESCHEDULE_COLLECTABLE_VEHICLES_POLLING',
);
