import {createRequestEpic} from '../helpers/epics';
import {evaluateRebalanceTaskFailConditionAsyncAction} from './actions';

const evaluateRebalanceTaskFailConditionEpic = createRequestEpic(
  evaluateRebalanceTaskFailConditionAsyncAction,
  async (payload, {serverApi}) =>
    // An empty response means that no condition would make the task fail.
    (await serverApi.rentalOrderCharger.deployEvaluateRebalanceTaskFailConditions(payload)) ?? {},
);

export const rebalanceEpics = evaluateRebalanceTaskFailConditionEpic;
