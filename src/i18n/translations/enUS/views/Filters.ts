export const Filters = {};
