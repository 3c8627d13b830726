/**
 * Always false, because browsers can only detect a torch while the camera is running, and hardly any computer has one.
 */
export const hasTorch = async (): Promise<boolean> => false;
