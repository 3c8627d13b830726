import {combineEpics} from 'redux-observable';

import type {ChargerStatistics} from '../../../gen/didodoVazaz/records/ChargerStatistics';
import {requireResponseFields} from '../../api/requireResponseFields';
import {createRequestEpic} from '../../helpers/epics';
import {
  getChargerCityStatisticsAsync,
  getChargerPersonalStatisticsAsync,
  getChargerSessionDetailAsync,
  getChargerStatisticsAsync,
  getStatisticsVehicleModelsAsync,
} from './actions';

const requireStatisticsFields = (statistics: ChargerStatistics) =>
  requireResponseFields(statistics, 'summary', 'per_task', 'per_task_breakdown', 'session_history');

const getChargerCityStatisticsEpic = createRequestEpic(
  getChargerCityStatisticsAsync,
  (body, {serverApi}) => serverApi.rentalOrderCharger.statisticsGetCityStatisticV2(body),
  {check: statistics => requireResponseFields(statistics, 'summary', 'per_task', 'chargers_performance')},
);

// Only the latest request counts. Responses for a previously selected worker are ignored.
const getChargerStatisticsEpic = createRequestEpic(
  getChargerStatisticsAsync,
  async (body, {serverApi}) => ({
    charger_id: body.charger_id,
    statistics: await serverApi.rentalOrderCharger.statisticsGetChargerStatistic(body),
  }),
  {
    check: ({statistics}) => requireStatisticsFields(statistics),
    toFailure: (error, {charger_id}) => ({charger_id, error}),
  },
);

const getChargerPersonalStatisticsEpic = createRequestEpic(
  getChargerPersonalStatisticsAsync,
  (body, {serverApi}) => serverApi.rentalOrderCharger.statisticsGetPersonalStatistic(body),
  {check: requireStatisticsFields},
);

const getChargerSessionDetailEpic = createRequestEpic(
  getChargerSessionDetailAsync,
  async (body, {serverApi}) => ({
    task_id: body.task_id,
    detail: await serverApi.rentalOrderCharger.statisticsGetSessionDetail(body),
  }),
  {
    check: ({detail}) => requireResponseFields(detail, 'task_type'),
    toFailure: (error, {task_id}) => ({task_id, error}),
  },
);

const getStatisticsVehicleModelsListEpic = createRequestEpic(getStatisticsVehicleModelsAsync, (_payload, {serverApi}) =>
  serverApi.rentalOrderCharger.statisticsGetVehicleModels(),
);

export const chargerStatisticsEpic = combineEpics(
  getChargerCityStatisticsEpic,
  getChargerStatisticsEpic,
  getChargerPersonalStatisticsEpic,
  getChargerSessionDetailEpic,
  getStatisticsVehicleModelsListEpic,
);
