/** The browser asks for permissions again when they are needed, so there is no settings page to open. */
export const openAppSettings = (): boolean => false;
