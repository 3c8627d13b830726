import {render} from '@testing-library/react-native';

import {NetworkRequestState, type RequestSlice} from '../../rdx/helpers/requestState';
import {useRequestStateEffect} from './useRequestStateEffect';

const mockShow = jest.fn();
jest.mock('./useErrorDialog', () => ({
  useErrorDialog: () => ({showErrorDialog: mockShow, closeErrorDialog: () => {}}),
}));

const {STARTED, SUCCESS, ERROR} = NetworkRequestState;
const onSuccess = jest.fn();
const Caller = ({requestState}: {requestState: RequestSlice}) => {
  useRequestStateEffect({requestState, onSuccess: () => onSuccess()});
  return null;
};
const failed = (message: string): RequestSlice => ({requestState: ERROR, requestError: new Error(message)});

test('acts once at each entry into success or failure', () => {
  const {rerender} = render(<Caller requestState={failed('first')} />);
  expect(mockShow).toHaveBeenCalledTimes(1);
  rerender(<Caller requestState={failed('straight after')} />);
  expect(mockShow).toHaveBeenCalledTimes(1);
  rerender(<Caller requestState={{requestState: STARTED}} />);
  rerender(<Caller requestState={failed('second')} />);
  expect(mockShow.mock.calls.map(([error]) => error.message)).toEqual(['first', 'second']);

  rerender(<Caller requestState={{requestState: SUCCESS}} />);
  rerender(<Caller requestState={{requestState: SUCCESS, data: 1}} />);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});
