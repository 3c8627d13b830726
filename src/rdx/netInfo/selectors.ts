import type {RootState} from '../rootState';

/** Null until the platform has reported. */
export const selectIsConnectedToNetwork = (state: RootState) => state.netInfo.isConnected;
