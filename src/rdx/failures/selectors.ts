import type {RootState} from '../rootState';

export const selectFailure = (state: RootState) => state.failures.at(0);
