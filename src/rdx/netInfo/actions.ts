import {createAction} from '../helpers/actions';
import type {NetInfoSlice} from './reducer';

export const netInfoStateChangedAction = createAction<NetInfoSlice>('@netInfo/NETWORK_STATE_CHANGED');
