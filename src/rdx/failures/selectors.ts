import type {RootState} from '../rootState';

export const selectFirstFailure = (state: RootState) => state.failures.at(0);
