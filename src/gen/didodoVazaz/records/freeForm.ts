/** ID whose exact type isn't known yet. */
export type EntityId = number | string;

export type EmptyRecord = Record<string, never>;

/** Payload of an operation that the app doesn't use yet. */
export type UnspecifiedPayload = Record<string, unknown>;
