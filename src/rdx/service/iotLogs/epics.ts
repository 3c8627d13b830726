import {combineEpics} from 'redux-observable';
import {defer, map} from 'rxjs';

import {createPollEpic} from '../../helpers/createPollEpic';
import {createRequestEpic} from '../../helpers/epics';
import {iotStatusAsyncActions, startPollingIotLogsAction, stopPollingIotLogsAction} from './actions';
import {parseIotStatusResponse} from './parseIotStatusResponse';

export const iotLogsPollingInterval = 60_000;

const pollIotLogsEpic = createPollEpic(iotStatusAsyncActions, {
  start: [startPollingIotLogsAction],
  stop: [
    {
      match: (action, {vehicle_uuid}) =>
        stopPollingIotLogsAction.match(action) && action.payload.vehicle_uuid === vehicle_uuid,
    },
  ],
  periodMs: () => iotLogsPollingInterval,
  payload: start => start,
});

const iotLogsEpic = createRequestEpic(iotStatusAsyncActions, ({vehicle_uuid}, {serverApi}) =>
  defer(() => serverApi.rentalOrderCharger.serviceIotGetStatus({vehicle_uuid})).pipe(map(parseIotStatusResponse)),
);

export const serviceIotLogsEpic = combineEpics(pollIotLogsEpic, iotLogsEpic);
