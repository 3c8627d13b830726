/** Start and end in milliseconds since the epoch. */
export type PeriodInterval = [start: number, end: number];
