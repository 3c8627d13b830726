import type {SessionRootState} from './sessionState';

export const CredentialsAuthSelectors = {
  selectAuthRequestState: (state: SessionRootState) => state.session.credentials?.authRequestState,
  selectAbortAuthError: (state: SessionRootState) => state.session.credentials?.abortAuthError,
};
