import type {RootState} from '../rootState';

/**
 * True if the worker has turned the bug button on. The button only appears if the server's feature flag is on as well.
 */
export const selectIsBugButtonVisible = (state: RootState) => state.bugButton.isBugButtonVisible;
