import type {RootState} from '../rootState';

/** The worker's own switch; the button needs the server's flag too. */
export const selectIsBugButtonVisible = (state: RootState) => state.bugButton.isBugButtonVisible;
