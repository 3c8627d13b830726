import {createRequestEpic} from '../helpers/epics';
import {evaluateRebalanceTaskFailConditionAsyncAction} from './actions';

const evaluateRebalanceTaskFailConditionEpic = createRequestEpic(
  evaluateRebalanceTaskFailConditionAsyncAction,
  async (payload, {serverApi}) =>
    // A response without data contains no conditions.
    (await serverApi.rentalOrderCharger.deployEvaluateRebalanceTaskFailConditions(payload)) ?? {},
);

export const rebalanceEpics = evaluateRebalanceTaskFailConditionEpic;
