export const ResponsibilityAreaScheduleUpdateScreen = {};
