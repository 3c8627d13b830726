export const NetworkRequestState = {
  NOT_REQUESTED: 'network_action_not_requested',
  STARTED: 'network_action_started',
  SUCCESS: 'network_action_success',
  ERROR: 'network_request_error',
} as const;
export type NetworkRequestState = (typeof NetworkRequestState)[keyof typeof NetworkRequestState];

export interface RequestSlice<Data = unknown, Payload = unknown, Failure = Error> {
  requestState: NetworkRequestState;
  requestError?: Failure | null;
  requestPayload?: Payload;
  data?: Data;
}

export const initialRequestState = Object.freeze({requestState: NetworkRequestState.NOT_REQUESTED});
