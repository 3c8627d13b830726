export const ResponsibilityAreaDriverSelectScreen = {};
