import {combineReducers} from 'redux';

import {createReducer, on} from '../../helpers/reducers';
import {NetworkRequestState} from '../../helpers/requestState';
import {
  type ParsedLicensePlate,
  parseLicensePlateAsyncAction,
  replaceLicensePlateAsyncAction,
  resetParseLicensePlateStateAction,
  resetReplaceLicensePlateStateAction,
} from './actions';

interface ReplaceSlice {
  requestState: NetworkRequestState;
  requestError?: Error;
}

interface ParseSlice extends ReplaceSlice {
  requestResult?: ParsedLicensePlate;
}

const {NOT_REQUESTED, STARTED, SUCCESS, ERROR} = NetworkRequestState;

const replaceLicensePlateReducer = createReducer<ReplaceSlice>({requestState: NOT_REQUESTED}, [
  on(replaceLicensePlateAsyncAction.request, () => ({requestState: STARTED})),
  on(replaceLicensePlateAsyncAction.success, () => ({requestState: SUCCESS})),
  on(replaceLicensePlateAsyncAction.failure, (_, requestError) => ({requestState: ERROR, requestError})),
  on(resetReplaceLicensePlateStateAction, () => ({requestState: NOT_REQUESTED})),
]);

const parseLicensePlateReducer = createReducer<ParseSlice>({requestState: NOT_REQUESTED}, [
  on(parseLicensePlateAsyncAction.request, () => ({requestState: STARTED})),
  on(parseLicensePlateAsyncAction.success, (_, requestResult) => ({requestState: SUCCESS, requestResult})),
  on(parseLicensePlateAsyncAction.failure, (_, requestError) => ({requestState: ERROR, requestError})),
  on(resetParseLicensePlateStateAction, () => ({requestState: NOT_REQUESTED})),
]);

export const licensePlateReducer = combineReducers({
  replace: replaceLicensePlateReducer,
  parse: parseLicensePlateReducer,
});
