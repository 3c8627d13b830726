/*
 * Sends each mechanic statistics request to its rentalOrderCharger endpoint and turns the outcome
 * into the success or failure of the same async action. The epics are built by createRequestEpic
 * from the action, a call and, for some, options that check the response or shape the failure.
 * Requests kept per id wrap the response together with that id, since the reducer files the result
 * under it.
 */
import {combineEpics} from 'redux-observable';

import {requireResponseFields} from '../../api/requireResponseFields';
import {createRequestEpic} from '../../helpers/epics';
import {
  getBacklogAction,
  getFixedIssuesAction,
  getMechanicCityStatistics,
  getMechanicRepairSession,
  getMechanicStatistics,
  getMechanicStatisticsFrozenRepairsAction,
  getMechanicStatisticsMissingSparePartsAction,
  getMechanicStatisticsUsedSparePartsAction,
} from './actions';

const getMechanicCityStatisticsEpic = createRequestEpic(
  getMechanicCityStatistics,
  (body, {serverApi}) => serverApi.rentalOrderCharger.mechanicStatisticCity(body),
  {check: statistics => requireResponseFields(statistics, 'summary', 'mechanic_performance_list')},
);

// Only the latest request counts. Responses for a previously selected mechanic are ignored.
const getMechanicStatisticsEpic = createRequestEpic(
  getMechanicStatistics,
  async (body, {serverApi}) => ({
    mechanic_id: body.mechanic_id,
    statistics: await serverApi.rentalOrderCharger.mechanicStatisticPersonal(body),
  }),
  {
    // Looks inside the wrapper, because mechanic_id was put there by the call above and only
    // statistics comes from the server.
    check: ({statistics}) => requireResponseFields(statistics, 'mechanic', 'summary', 'session_history'),
    // Gives the failure the payload that the reducer needs to find the entry of this mechanic,
    // instead of a bare error.
    toFailure: (error, {mechanic_id}) => ({mechanic_id, error}),
  },
);

const getMechanicRepairSessionEpic = createRequestEpic(
  getMechanicRepairSession,
  async (body, {serverApi}) => ({
    service_action_id: body.service_action_id,
    session: await serverApi.rentalOrderCharger.mechanicStatisticRepairSession(body),
  }),
  {
    // The three lists are required by name here, whereas the list epics below go without a check.
    check: ({session}) =>
      requireResponseFields(
        session,
        'mechanic',
        'fixed_issues_list',
        'used_spare_parts_list',
        'missing_spare_parts_list',
      ),
    toFailure: (error, {service_action_id}) => ({service_action_id, error}),
  },
);

const getBacklogEpic = createRequestEpic(
  getBacklogAction,
  (body, {serverApi}) => serverApi.rentalOrderCharger.mechanicStatisticCityBacklog(body),
  {check: requireResponseFields},
);

/**
 * No check here: a response without used_spare_parts can reach the store, and
 * selectUsedSparePartsList reads it as an empty list.
 */
const getMechanicUsedSparePartsEpic = createRequestEpic(
  getMechanicStatisticsUsedSparePartsAction,
  (body, {serverApi}) => serverApi.rentalOrderCharger.mechanicStatisticV2UsedParts(body),
);

const getMechanicMissingSparePartsEpic = createRequestEpic(
  getMechanicStatisticsMissingSparePartsAction,
  (body, {serverApi}) => serverApi.rentalOrderCharger.mechanicStatisticMissingParts(body),
);

const getMechanicStatisticsFixedIssuesEpic = createRequestEpic(getFixedIssuesAction, (body, {serverApi}) =>
  serverApi.rentalOrderCharger.mechanicStatisticFixedIssues(body),
);

const getMechanicStatisticsFrozenRepairsEpic = createRequestEpic(
  getMechanicStatisticsFrozenRepairsAction,
  (body, {serverApi}) => serverApi.rentalOrderCharger.mechanicStatisticFrozenRepairs(body),
);

/**
 * An epic missing from this list would leave its request at STARTED, since nothing here would
 * answer it with a success or failure.
 */
export const mechanicStatisticsEpic = combineEpics(
  getMechanicCityStatisticsEpic,
  getMechanicStatisticsEpic,
  getMechanicRepairSessionEpic,
  getBacklogEpic,
  getMechanicUsedSparePartsEpic,
  getMechanicMissingSparePartsEpic,
  getMechanicStatisticsFixedIssuesEpic,
  getMechanicStatisticsFrozenRepairsEpic,
);
