/** Does nothing on Android, which has a real position and a real camera. */
export const simulatePhone = (): void => {};
