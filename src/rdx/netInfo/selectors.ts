import type {RootState} from '../rootState';

/** Null until the platform has reported the network state. */
export const selectIsConnectedToNetwork = (state: RootState) => state.netInfo.isConnected;
