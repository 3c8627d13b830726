import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {catchError, concat, defer, filter, map, mergeMap, type Observable, of, switchMap, take} from 'rxjs';

import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {showUndoPopupAction} from '../../undoPopup/actions';
import {removeSelectedVehicleAction} from '../../vehicle/actions';
import {selectVehicleDetailsByUuid} from '../../vehicle/details/selectors';
import {selectIsUUIDTheSameAsSelected} from '../../vehicle/selectors';
import {
  getCollectableVehiclesListAsyncAction,
  removeCollectedVehicleFromListAction,
  rescheduleCollectableVehiclesPollingAction,
} from '../actions';
import {selectSelectedLostVehicle} from '../selectors';
import {collectVehicleAsyncAction, undoVehicleCollectionAsyncAction} from './actions';

const {request, success, failure} = collectVehicleAsyncAction;

const collectVehicleEpic: AppEpic = (action$, state$, {serverApi}) => {
  /** A failed answer counts too, or the map would stay covered for as long as the reception is bad. */
  const afterNextList = (action: UnknownAction): Observable<UnknownAction> =>
    action$.pipe(
      filter(
        answer =>
          getCollectableVehiclesListAsyncAction.success.match(answer) ||
          getCollectableVehiclesListAsyncAction.failure.match(answer),
      ),
      take(1),
      map(() => action),
    );
  return action$.pipe(
    ofAction(request),
    switchMap(({payload: uuid}) =>
      defer(() => serverApi.rentalOrderCharger.collectCollect({vehicle_uuid: uuid})).pipe(
        mergeMap(() =>
          selectIsUUIDTheSameAsSelected(state$.value, uuid) && selectSelectedLostVehicle(state$.value)
            ? concat(
                of(rescheduleCollectableVehiclesPollingAction({startImmediately: true})),
                afterNextList(success(uuid)),
              )
            : of(success(uuid)),
        ),
        catchError((error: Error) => of(failure(error))),
      ),
    ),
  );
};

const undoCollectVehicleEpic = createRequestEpic(undoVehicleCollectionAsyncAction, async (uuid, {serverApi}) => {
  await serverApi.rentalOrderCharger.collectCancel({vehicle_uuid: uuid});
  return uuid;
});

export const collectVehicleEpics = combineEpics(collectVehicleEpic, undoCollectVehicleEpic);

export const updateCollectableVehiclesListOnCollectionSuccessEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(success),
    map(({payload: uuid}) => selectVehicleDetailsByUuid(state$.value, uuid)),
    filter(details => details !== null),
    map(({vehicle_id: id}) => removeCollectedVehicleFromListAction(id)),
  );

export const removeSelectedVehicleIfCollectionSuccessEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(success),
    // Another one may have been chosen meanwhile.
    filter(({payload: uuid}) => selectIsUUIDTheSameAsSelected(state$.value, uuid)),
    map(() => removeSelectedVehicleAction()),
  );

export const showUndoMessageIfCollectionSuccessEpic: AppEpic = action$ =>
  action$.pipe(
    filter(action => success.match(action) || undoVehicleCollectionAsyncAction.failure.match(action)),
    map(() => showUndoPopupAction()),
  );
