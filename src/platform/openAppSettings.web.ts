/** There is no settings page in the browser. It asks for permissions again when they are needed. */
export const openAppSettings = (): boolean => false;
