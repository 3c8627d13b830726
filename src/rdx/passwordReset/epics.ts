import isEqual from 'fast-deep-equal';
import {combineEpics} from 'redux-observable';

import {isResponseLost} from '../../http/isResponseLost';
import {type AppEpic, createRequestEpic} from '../helpers/epics';
import {requestPasswordResetAsyncAction, resetPasswordAsyncAction} from './actions';

const resetPasswordEpic: AppEpic = (...args) => {
  // Don't use the `lost` argument of `createRequestEpic` here, because dismissing the error resets it.
  let lost: {password: string; token: string} | undefined;
  return createRequestEpic(resetPasswordAsyncAction, async (payload, {serverApi}) => {
    try {
      await serverApi.rentalOperationUserNoAuth.chargerResetPassword(payload);
    } catch (error) {
      // If the response to an identical request was lost, this error means that the server has stored the new password.
      const {message} = error as Error;
      if (message === 'CHARGER_PASSWORD_RESET_REQUEST_IS_USED' && isEqual(payload, lost)) return;
      if (isResponseLost(error)) lost = payload;
      throw error;
    }
  })(...args);
};

const requestPasswordResetEpic = createRequestEpic(requestPasswordResetAsyncAction, async (payload, {serverApi}) => {
  await serverApi.rentalOperationUserNoAuth.chargerRequestPasswordReset(payload);
});

export const passwordResetEpics = combineEpics(resetPasswordEpic, requestPasswordResetEpic);
