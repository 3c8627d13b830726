import type {SessionState} from '../session/sessionState';

/** One line per slice, in the order of the root reducer. An interface, so that features' types may refer to it. */
export interface RootState {
  session: SessionState;
}
