import {combineReducers} from 'redux';

import {createReducer, namedRequestHandlers} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {type ParsedLicensePlate, parseLicensePlateAsyncAction, replaceLicensePlateAsyncAction} from './actions';

interface ReplaceSlice {
  requestState: NetworkRequestState;
  requestError?: Error;
}

interface ParseSlice extends ReplaceSlice {
  requestResult?: ParsedLicensePlate;
}

const initialState = {requestState: NetworkRequestState.NOT_REQUESTED};
const initialReplace: ReplaceSlice = initialState;
const initialParse: ParseSlice = initialState;

const replaceLicensePlateReducer = createReducer(
  initialReplace,
  namedRequestHandlers(initialReplace, replaceLicensePlateAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
  }),
);

const parseLicensePlateReducer = createReducer(initialParse, [
  ...namedRequestHandlers(initialParse, parseLicensePlateAsyncAction, {
    requestState: 'requestState',
    error: 'requestError',
    answer: 'requestResult',
    dropsAnswer: true,
  }),
]);

export const licensePlateReducer = combineReducers({
  replace: replaceLicensePlateReducer,
  parse: parseLicensePlateReducer,
});
