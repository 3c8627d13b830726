import type {ResponseOf} from '../../../gen/didodoVazaz/endpoint';
import type {serviceIotEndpoints} from '../../../gen/didodoVazaz/rentalOrderCharger/serviceIotEndpoints';
import {formatDateTimeWithSeconds} from '../../../utils/formatDateTime';
import type {ParsedIotStatusResponse} from './actions';

const FRESH_SIGNAL_MAX_AGE_MS = 300_000;

export function parseIotStatusResponse({
  status,
  display_errors,
}: ResponseOf<typeof serviceIotEndpoints.serviceIotGetStatus>): ParsedIotStatusResponse {
  const signal = Number(status?.ts) * 1000;
  const hasSignal = Boolean(status?.ts) && !Number.isNaN(signal);
  return {
    status: {...status, ...(hasSignal && {ts: formatDateTimeWithSeconds(signal)})},
    display_errors: display_errors ?? [],
    isFreshUpdate: hasSignal && Date.now() - signal < FRESH_SIGNAL_MAX_AGE_MS,
  };
}
