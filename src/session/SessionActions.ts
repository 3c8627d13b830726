import {createAction} from '../rdx/helpers/actions';
import {createCommonActions} from './createCommonActions';
import type {SessionType} from './SessionType';

/** Actions that don't depend on the login type. `sessionEpic` forwards their requests to the active login type. */
export const SessionActions = {
  ...createCommonActions('SESSION'),
  notifyUserActivityAction: createAction('@quorvel/NOTIFY_USER_ACTIVITY'),
  setSessionType: createAction<{type: SessionType}>('@quorvel/SET_SESSION_TYPE'),
};
