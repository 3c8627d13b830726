import {createAction} from '../rdx/helpers/actions';
import {createCommonActions} from './createCommonActions';
import type {SessionType} from './SessionType';

/** Actions for the active login type, whichever it is. */
export const SessionActions = {
  ...createCommonActions('SESSION'),
  notifyUserActivityAction: createAction('@quorvel/NOTIFY_USER_ACTIVITY'),
  setSessionType: createAction<{type: SessionType}>('@quorvel/SET_SESSION_TYPE'),
};
