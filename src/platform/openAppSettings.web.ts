/** Browsers have no settings page to open. They ask for missing permissions again whenever these are needed. */
export const openAppSettings = (): boolean => false;
