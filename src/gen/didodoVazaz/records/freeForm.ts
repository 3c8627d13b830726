/** An id whose form the feature that uses the operation has not settled yet. */
export type EntityId = number | string;

export type EmptyRecord = Record<string, never>;

/** The payload of an operation that nothing calls yet. */
export type UnspecifiedPayload = Record<string, unknown>;
