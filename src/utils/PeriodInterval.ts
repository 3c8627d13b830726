/** Unix timestamps in milliseconds. */
export type PeriodInterval = [start: number, end: number];
