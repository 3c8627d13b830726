import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../helpers/epics';
import {requestPasswordResetAsyncAction, resetPasswordAsyncAction} from './actions';

const resetPasswordEpic = createRequestEpic(resetPasswordAsyncAction, async (payload, {serverApi}) => {
  await serverApi.rentalOperationUserNoAuth.chargerResetPassword(payload);
});

const requestPasswordResetEpic = createRequestEpic(requestPasswordResetAsyncAction, async (payload, {serverApi}) => {
  await serverApi.rentalOperationUserNoAuth.chargerRequestPasswordReset(payload);
});

export const passwordResetEpics = combineEpics(resetPasswordEpic, requestPasswordResetEpic);
