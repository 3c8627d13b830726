import {createAction} from '../rdx/helpers/actions';
import {createCommonActions} from './createCommonActions';
import type {SessionType} from './SessionType';

/** Requests to whichever login type is active, and their outcomes. */
export const SessionActions = {
  ...createCommonActions('SESSION'),
  notifyUserActivityAction: createAction('@quorvel/NOTIFY_USER_ACTIVITY'),
  setSessionType: createAction<{type: SessionType}>('@quorvel/SET_SESSION_TYPE'),
};
