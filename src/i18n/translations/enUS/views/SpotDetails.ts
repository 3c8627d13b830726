export const SpotDetails = {};
