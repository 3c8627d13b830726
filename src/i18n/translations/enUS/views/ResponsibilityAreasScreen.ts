export const ResponsibilityAreasScreen = {};
