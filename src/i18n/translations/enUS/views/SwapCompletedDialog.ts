export const SwapCompletedDialog = {};
