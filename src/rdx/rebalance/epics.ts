import {createRequestEpic} from '../helpers/epics';
import {evaluateRebalanceTaskFailConditionAsyncAction} from './actions';

const evaluateRebalanceTaskFailConditionEpic = createRequestEpic(
  evaluateRebalanceTaskFailConditionAsyncAction,
  (payload, {serverApi}) => serverApi.rentalOrderCharger.deployEvaluateRebalanceTaskFailConditions(payload),
);

export const rebalanceEpics = evaluateRebalanceTaskFailConditionEpic;
