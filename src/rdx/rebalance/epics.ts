import {createRequestEpic} from '../helpers/epics';
import {evaluateRebalanceTaskFailConditionAsyncAction} from './actions';

const evaluateRebalanceTaskFailConditionEpic = createRequestEpic(
  evaluateRebalanceTaskFailConditionAsyncAction,
  async (payload, {serverApi}) =>
    // An answer without data names no condition.
    (await serverApi.rentalOrderCharger.deployEvaluateRebalanceTaskFailConditions(payload)) ?? {},
);

export const rebalanceEpics = evaluateRebalanceTaskFailConditionEpic;
