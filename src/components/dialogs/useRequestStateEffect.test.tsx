import {render} from '@testing-library/react-native';

import {NetworkRequestState, type RequestSlice} from '../../rdx/helpers/requestState';
import {useRequestStateEffect} from './useRequestStateEffect';

const mockShowErrorDialog = jest.fn();
jest.mock('./useErrorDialog', () => ({
  useErrorDialog: () => ({showErrorDialog: mockShowErrorDialog, closeErrorDialog: () => {}}),
}));

const {STARTED, SUCCESS, ERROR} = NetworkRequestState;
const onSuccess = jest.fn();
const EffectCaller = ({requestState}: {requestState: RequestSlice}) => {
  useRequestStateEffect({requestState, onSuccess: () => onSuccess()});
  return null;
};
const createFailedRequest = (message: string): RequestSlice => ({
  requestState: ERROR,
  requestError: new Error(message),
});

test('reacts once each time the request succeeds or fails', () => {
  const {rerender} = render(<EffectCaller requestState={createFailedRequest('first')} />);
  expect(mockShowErrorDialog).toHaveBeenCalledTimes(1);
  rerender(<EffectCaller requestState={createFailedRequest('straight after')} />);
  expect(mockShowErrorDialog).toHaveBeenCalledTimes(1);
  rerender(<EffectCaller requestState={{requestState: STARTED}} />);
  rerender(<EffectCaller requestState={createFailedRequest('second')} />);
  expect(mockShowErrorDialog.mock.calls.map(([error]) => error.message)).toEqual(['first', 'second']);

  rerender(<EffectCaller requestState={{requestState: SUCCESS}} />);
  rerender(<EffectCaller requestState={{requestState: SUCCESS, data: 1}} />);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
