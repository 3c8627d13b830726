import isEqual from 'fast-deep-equal';

import {isWrongStateError} from '../api/ErrorResponse';

/**
 * For use in `catch()`: ignores the server's rejection if the request repeats one whose response was lost. The server
 * has then already processed that request. Rethrows all other errors.
 */
export const ignoreIfAlreadyProcessed =
  <Request>(payload: Request, lost?: Request) =>
  (error: Error): void => {
    if (!isEqual(payload, lost) || !isWrongStateError(error)) throw error;
  };
