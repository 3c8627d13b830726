import isEqual from 'fast-deep-equal';
import {combineEpics} from 'redux-observable';

import {isWrongStateError} from '../../api/ErrorResponse';
import {createRequestEpic} from '../../helpers/epics';
import {
  onStreetRepairCancelAsyncAction,
  onStreetRepairCompleteAsyncAction,
  onStreetRepairFailAsyncAction,
  onStreetRepairIssueGetListAsyncAction,
  onStreetRepairStartAsyncAction,
} from './actions';

const onStreetRepairIssueGetListEpic = createRequestEpic(
  onStreetRepairIssueGetListAsyncAction,
  (payload, {serverApi}) => serverApi.rentalOrderCharger.onStreetRepairIssueGetList(payload),
);

const onStreetRepairStartEpic = createRequestEpic(onStreetRepairStartAsyncAction, async (payload, {serverApi}) => {
  await serverApi.rentalOrderCharger.onStreetRepairStart(payload);
});

const onStreetRepairFailEpic = createRequestEpic(onStreetRepairFailAsyncAction, async (payload, {serverApi}) => {
  await serverApi.rentalOrderCharger.onStreetRepairFail(payload);
});

const onStreetRepairCancelEpic = createRequestEpic(
  onStreetRepairCancelAsyncAction,
  async (payload, {serverApi}, _state, lost) => {
    try {
      await serverApi.rentalOrderCharger.onStreetRepairCancel(payload);
    } catch (error) {
      // If the response to an identical request was lost, this error means that the server has processed that request.
      if (!isEqual(payload, lost) || !isWrongStateError(error as Error)) throw error;
    }
  },
);

const onStreetRepairCompleteEpic = createRequestEpic(
  onStreetRepairCompleteAsyncAction,
  async (payload, {serverApi}) => {
    await serverApi.rentalOrderCharger.onStreetRepairComplete(payload);
  },
);

export const onStreetRepairEpic = combineEpics(
  onStreetRepairIssueGetListEpic,
  onStreetRepairStartEpic,
  onStreetRepairFailEpic,
  onStreetRepairCancelEpic,
  onStreetRepairCompleteEpic,
);
