import {createAction, createAsyncAction} from '../../helpers/actions';

/** The payloads are the vehicle's public code. Other features that collect a vehicle tell it by `success` alone. */
export const collectVehicleAsyncAction = createAsyncAction<string, string>('@collection/COLLECT_VEHICLE_REQUEST_START');
export const collectVehicleDismissErrorAction = createAction('@collection/DISMISS_COLLECT_VEHICLE_REQUEST_ERROR');
export const dismissLastCollectionAction = createAction('@collection/DISMISS_LAST_COLLECTION');
/** Its banner is dismissed right after the request, so that a failure is always told with the name of the vehicle. */
export const undoVehicleCollectionAsyncAction = createAsyncAction<string, string>(
  '@collection/UNDO_VEHICLE_COLLECTION_REQUEST_START',
  {resetOn: [dismissLastCollectionAction], failureTitle: $tk.views.UndoPopup.undo},
);
/** After a failed undo: offers it again if the vehicle is still collected. */
export const offerUndoAgainAction = createAction<string>('@collection/OFFER_UNDO_AGAIN');
export const shouldScanBeforeCollectAction = createAction<boolean>('@collection/SHOULD_SCAN_BEFORE_COLLECT');
/** While a collect or a deploy waits for the answer that decides it. */
export const setIsVehicleActionPendingAction = createAction<boolean>('@collection/SET_IS_ACTION_WAITING');
