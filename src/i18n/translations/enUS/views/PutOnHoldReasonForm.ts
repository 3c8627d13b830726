export const PutOnHoldReasonForm = {};
