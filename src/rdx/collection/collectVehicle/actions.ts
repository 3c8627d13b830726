import {createAction, createAsyncAction} from '../../helpers/actions';

/**
 * The payload of `request` and `success` is the vehicle's UUID. If another request has already collected the vehicle,
 * dispatch only `success`.
 */
export const collectVehicleAsyncAction = createAsyncAction<string, string>('@collection/COLLECT_VEHICLE_REQUEST_START');
export const collectVehicleDismissErrorAction = createAction('@collection/DISMISS_COLLECT_VEHICLE_REQUEST_ERROR');
export const dismissLastCollectionAction = createAction('@collection/DISMISS_LAST_COLLECTION');
/**
 * The undo banner is dismissed right after the request is sent, so the response always counts as late. A failure is
 * therefore shown in a global dialog that names the vehicle.
 */
export const undoVehicleCollectionAsyncAction = createAsyncAction<string, string>(
  '@collection/UNDO_VEHICLE_COLLECTION_REQUEST_START',
  {resetOn: [dismissLastCollectionAction], failureTitle: $tk.views.UndoPopup.undo},
);
/** Dispatched after a failed undo. Shows the undo banner again if the vehicle is still collected. */
export const reofferCollectionUndoAction = createAction<string>('@collection/OFFER_UNDO_AGAIN');
export const shouldScanBeforeCollectAction = createAction<boolean>('@collection/SHOULD_SCAN_BEFORE_COLLECT');
/** The payload is true while a collect or deploy action is loading the data that decides whether it can proceed. */
export const setIsVehicleActionPendingAction = createAction<boolean>('@collection/SET_IS_ACTION_WAITING');
