import type {RootState} from '../rootState';

/** The worker's own setting. The button is only shown if the server's feature flag is set as well. */
export const selectIsBugButtonVisible = (state: RootState) => state.bugButton.isBugButtonVisible;
