import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../../helpers/epics';
import {ignoreIfAlreadyProcessed} from '../../helpers/ignoreIfAlreadyProcessed';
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
    await serverApi.rentalOrderCharger.onStreetRepairCancel(payload).catch(ignoreIfAlreadyProcessed(payload, lost));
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
