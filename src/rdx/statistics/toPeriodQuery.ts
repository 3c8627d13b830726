/** The whole seconds that hold the period. */
export const toPeriodQuery = (startTime: number, endTime: number) => ({
  start_ts: Math.floor(startTime / 1000),
  end_ts: Math.ceil(endTime / 1000),
});
