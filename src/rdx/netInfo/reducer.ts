import {type NetInfoState, NetInfoStateType} from '@react-native-community/netinfo';

import {createReducer, on} from '../helpers/reducers';
import {netInfoStateChangedAction} from './actions';

export type NetInfoSlice = Pick<NetInfoState, 'type' | 'isConnected' | 'isInternetReachable'>;

export const initialState: NetInfoSlice = {
  type: NetInfoStateType.unknown,
  isConnected: null,
  isInternetReachable: null,
};

export const netInfoReducer = createReducer(initialState, [
  on(netInfoStateChangedAction, (_state, current) => current),
]);
