export const ButtonLock = {};
