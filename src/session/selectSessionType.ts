import type {SessionRootState} from './sessionState';

export const selectSessionType = (state: SessionRootState) => state.session.generic.activeSessionType;
