import type {RootState} from '../rootState';

/** No news are loaded yet, so none is unread. */
export const selectUnreadNewsCount = (_state: RootState): number => 0;
