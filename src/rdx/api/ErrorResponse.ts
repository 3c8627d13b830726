export const ErrorResponseType = {
  WARNING: 'warning',
  ERROR: 'error',
} as const;
export type ErrorResponseType = (typeof ErrorResponseType)[keyof typeof ErrorResponseType];

interface ErrorResponseBody {
  code: number;
  message: string;
  /** Error message from the server to show to the worker. */
  error_data?: {
    title?: string;
    text?: string;
    type?: ErrorResponseType;
  };
}

/** The part of a server error that the app reads. */
export interface ErrorResponse {
  response: ErrorResponseBody;
}

/** Creates an error from the warning in a successful response, so that it can be displayed like a server error. */
export const instantiateErrorResponse = ({code, message, error_data}: ErrorResponseBody): ErrorResponse => ({
  response: {code, message, error_data: {title: error_data?.title, text: error_data?.text, type: error_data?.type}},
});

/** Returns the error type specified by the server, or `ERROR` if there is none. Accepts any kind of error. */
export const getErrorType = (error?: unknown): ErrorResponseType =>
  (error as Partial<ErrorResponse> | null | undefined)?.response?.error_data?.type ?? ErrorResponseType.ERROR;

/** Returns the server's error code, or undefined if the error doesn't contain a server response. */
export const getErrorCode = (error?: unknown): number | undefined =>
  (error as Partial<ErrorResponse> | null | undefined)?.response?.code;

/**
 * True if the server rejected the request because the action has already been done or is no longer possible. Retrying
 * won't help.
 */
export const isWrongStateError = (error?: {message?: string} | null): boolean =>
  error?.message === 'ACTION_IN_WRONG_STATE_FOR_THIS_ACTION' ||
  error?.message === 'VEHICLE_IN_WRONG_STATE_FOR_THIS_ACTION';

const createErrorCodeMatcher = (expected: number) => (code?: unknown) => code === expected;

export const isAreaNotServicedCode = createErrorCodeMatcher(800);
export const isCollectActionNotFoundCode = createErrorCodeMatcher(10016);
export const isWorkdayVehicleModelInvalidCode = createErrorCodeMatcher(4004);
export const isSafetyCheckRequiredForCollectionCode = createErrorCodeMatcher(10503);
export const isSafetyCheckRequiredBeforeSwapCode = createErrorCodeMatcher(10505);
export const isChargerDoesNotHaveActiveBatterySwapSessionCode = createErrorCodeMatcher(10604);
export const isChargerBatterySwapSessionExpiredCode = createErrorCodeMatcher(10605);
export const isCityNotFoundCode = createErrorCodeMatcher(20100);
