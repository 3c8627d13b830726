import {createReducer, on} from '../helpers/reducers';
import {dismissFailureAction, type Failure, showFailureAction} from './actions';

/** One waits for the other: each is told. */
export const failuresReducer = createReducer<Failure[]>(
  [],
  [
    on(showFailureAction, (failures, failure) => [...failures, failure]),
    on(dismissFailureAction, ([_first, ...others]) => others),
  ],
);
