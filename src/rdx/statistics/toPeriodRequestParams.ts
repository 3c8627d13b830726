/** Converts milliseconds to seconds. Rounds outward, so that the result covers the whole period. */
export const toPeriodRequestParams = (startTime: number, endTime: number) => ({
  start_ts: Math.floor(startTime / 1000),
  end_ts: Math.ceil(endTime / 1000),
});
