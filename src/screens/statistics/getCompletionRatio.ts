/** What is done of a total. Something done of nothing is all of it. */
export const getCompletionRatio = (done: number, total: number): number =>
  total > 0 ? done / total : Number(done > 0);
