/** Use this before comparing coordinates, so that sensor jitter doesn't count as movement. */
export const roundDegrees = (degrees: number, decimals: number): number => Number(degrees.toFixed(decimals));
