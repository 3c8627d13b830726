export const ComponentUnlock = {};
