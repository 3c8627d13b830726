import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../../helpers/epics';
import {getRepairHistoryAsyncAction} from './actions';

const getRepairHistoryEpic = createRequestEpic(getRepairHistoryAsyncAction, async (payload, {serverApi}) => {
  const {list} = await serverApi.rentalOrderCharger.serviceGetRepairHistory(payload);
  return list;
});

export const repairHistoryEpics = combineEpics(getRepairHistoryEpic);
