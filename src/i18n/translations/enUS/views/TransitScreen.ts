export const TransitScreen = {};
