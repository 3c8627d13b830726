export const PutOnHoldSpecifyReasonScreen = {};
