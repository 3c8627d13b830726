/** Positions are compared after this, so that the sensor's jitter does not count as a move. */
export const roundDegrees = (degrees: number, decimals: number): number => Number(degrees.toFixed(decimals));
