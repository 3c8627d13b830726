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
const initialReplaceState: ReplaceLicensePlateSlice = initialState;
const initialParseState: ParseLicensePlateSlice = initialState;

const replaceLicensePlateReducer = createReducer(
  initialReplaceState,
  createRequestFieldHandlers(initialReplaceState, replaceLicensePlateAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
  }),
);

const parseLicensePlateReducer = createReducer(initialParseState, [
  ...createRequestFieldHandlers(initialParseState, parseLicensePlateAsyncAction, {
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
