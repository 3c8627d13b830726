export const Disabled = {};
