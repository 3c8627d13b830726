/** Returns the completed share of a total. If the total is 0 but something was completed, the share is 1. */
export const getCompletionRatio = (done: number, total: number): number =>
  total > 0 ? done / total : Number(done > 0);
