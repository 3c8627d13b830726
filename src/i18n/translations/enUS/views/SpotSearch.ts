export const SpotSearch = {};
