/** A browser asks for its permissions itself, when they are needed again. */
export const openAppSettings = (): boolean => false;
