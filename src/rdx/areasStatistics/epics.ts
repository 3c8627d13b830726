import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../helpers/epics';
import {getAreasStatisticsActionAsync} from './actions';

const areasStatisticsEpic = createRequestEpic(getAreasStatisticsActionAsync, (_payload, {serverApi}) =>
  serverApi.rentalOrderCharger.vehicleGetCountsByStatisticalAreas(),
);

export const areasStatisticsEpics = combineEpics(areasStatisticsEpic);
