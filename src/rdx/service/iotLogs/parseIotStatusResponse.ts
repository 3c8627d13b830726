import type {ReplyOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceIotEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceIotEndpoints';
import {formatExactDateTime} from '../../../utils/formatDateTime';
import type {IotReport} from './actions';

const FRESH_MS = 300_000;

export function parseIotStatusResponse({
  status,
  display_errors,
}: ReplyOf<typeof serviceIotEndpoints.serviceIotGetStatus>): IotReport {
  const signal = Number(status?.ts) * 1000;
  const hasSignal = Boolean(status?.ts) && !Number.isNaN(signal);
  return {
    status: {...status, ...(hasSignal && {ts: formatExactDateTime(signal)})},
    display_errors: display_errors ?? [],
    isFreshUpdate: hasSignal && Date.now() - signal < FRESH_MS,
  };
}
