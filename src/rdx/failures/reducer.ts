import {createReducer, on} from '../helpers/reducers';
import {dismissFailureAction, type Failure, showFailureAction} from './actions';

/** Failures waiting to be displayed one after another. */
export const failuresReducer = createReducer<Failure[]>(
  [],
  [
    on(showFailureAction, (failures, failure) => [...failures, failure]),
    on(dismissFailureAction, ([_first, ...others]) => others),
  ],
);
