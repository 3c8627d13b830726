import type {AppEpic} from './helpers/epics';
import {surviveErrors} from './store/surviveErrors';

/** One line per feature; for every action they are served in this order. */
const featureEpics: AppEpic[] = [];

export const rootEpic = surviveErrors(featureEpics);
