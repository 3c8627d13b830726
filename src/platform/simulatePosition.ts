/** Does nothing on Android, which has a real position. */
export const simulatePosition = (): void => {};
