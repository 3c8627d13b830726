import {createReducer, on} from '../helpers/reducers';
import {dismissFailureAction, type Failure, tellFailureAction} from './actions';

/** One waits for the other: each is told. */
export const failuresReducer = createReducer<Failure[]>(
  [],
  [
    on(tellFailureAction, (failures, failure) => [...failures, failure]),
    on(dismissFailureAction, ([_first, ...others]) => others),
  ],
);
