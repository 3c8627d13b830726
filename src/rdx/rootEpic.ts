import {credentialsEpic} from '../session/credentialsEpic';
import {sessionEpic} from '../session/sessionEpic';
import {authEpic} from './auth/epics';
import type {AppEpic} from './helpers/epics';
import {passwordResetEpics} from './passwordReset/epics';
import {profileEpic} from './profile/epics';
import {surviveErrors} from './store/surviveErrors';

/** One line per feature; for every action they are served in this order. */
const featureEpics: AppEpic[] = [authEpic, credentialsEpic, sessionEpic, profileEpic, passwordResetEpics];

export const rootEpic = surviveErrors(featureEpics);
