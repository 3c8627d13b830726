import {HttpClientError} from '../../http/HttpClientError';
import {renderHookInApp} from '../../testing/renderInApp';
import {clearResetPasswordAction, resetPasswordAsyncAction} from './actions';
import {selectIsPasswordResetSucceed} from './selectors';

it.each([
  ['Scooter42', true],
  ['Another42', false],
])('after a lost response to a reset to "Scooter42", a reset to "%s" succeeds: %s', async (password, isSucceeded) => {
  const chargerResetPassword = jest
    .fn()
    .mockRejectedValueOnce(new HttpClientError.RequestNetworkError())
    .mockRejectedValue(new Error('CHARGER_PASSWORD_RESET_REQUEST_IS_USED'));
  const {dispatch, store} = renderHookInApp(() => null, {
    serverApi: {rentalOperationUserNoAuth: {chargerResetPassword}},
  });
  for (const attempt of ['Scooter42', password]) {
    dispatch(clearResetPasswordAction());
    dispatch(resetPasswordAsyncAction.request({password: attempt, token: 'abc'}));
    await new Promise(resolve => setTimeout(resolve));
  }
  expect(chargerResetPassword).toHaveBeenCalledTimes(2);
  expect(selectIsPasswordResetSucceed(store.getState())).toBe(isSucceeded);
});
