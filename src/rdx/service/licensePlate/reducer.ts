import {combineReducers} from 'redux';

import {createReducer, createRequestFieldHandlers} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {type ParsedLicensePlate, parseLicensePlateAsyncAction, replaceLicensePlateAsyncAction} from './actions';

interface ReplaceLicensePlateSlice {
  requestState: NetworkRequestState;
  requestError?: Error;
}

interface ParseLicensePlateSlice extends ReplaceLicensePlateSlice {
  requestResult?: ParsedLicensePlate;
}

const initialState = {requestState: NetworkRequestState.NOT_REQUESTED};
const initialReplaceLicensePlateState: ReplaceLicensePlateSlice = initialState;
const initialParseLicensePlateState: ParseLicensePlateSlice = initialState;

const replaceLicensePlateReducer = createReducer(
  initialReplaceLicensePlateState,
  createRequestFieldHandlers(initialReplaceLicensePlateState, replaceLicensePlateAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
  }),
);

const parseLicensePlateReducer = createReducer(initialParseLicensePlateState, [
  ...createRequestFieldHandlers(initialParseLicensePlateState, parseLicensePlateAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
    response: 'requestResult',
    shouldResetResponse: true,
  }),
]);

export const licensePlateReducer = combineReducers({
  replace: replaceLicensePlateReducer,
  parse: parseLicensePlateReducer,
});
