export const ErrorResponseType = {
  WARNING: 'warning',
  ERROR: 'error',
} as const;
export type ErrorResponseType = (typeof ErrorResponseType)[keyof typeof ErrorResponseType];

interface ErrorResponseBody {
  code: number;
  message: string;
  /** Texts that the server has for the user. */
  error_data?: {
    title?: string;
    text?: string;
    type?: ErrorResponseType;
  };
}

/** What features read of a failed call. */
export interface ErrorResponse {
  response: ErrorResponseBody;
}

/** Lets a warning of a successful reply be shown as a server error is. */
export const instantiateErrorResponse = ({code, message, error_data}: ErrorResponseBody): ErrorResponse => ({
  response: {code, message, error_data: {title: error_data?.title, text: error_data?.text, type: error_data?.type}},
});

/** Takes any failure: one without a reply of the server counts as an error. */
export const getErrorType = (error?: unknown): ErrorResponseType =>
  (error as Partial<ErrorResponse> | null | undefined)?.response?.error_data?.type ?? ErrorResponseType.ERROR;

/** Takes any failure: one without a reply of the server has no code. */
export const getErrorCode = (error?: unknown): number | undefined =>
  (error as Partial<ErrorResponse> | null | undefined)?.response?.code;

/** What was to be done is done already, or can't be done any more: there is no use in trying again. */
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
