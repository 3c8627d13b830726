export const ResponsibilityAreaScheduleCreateScreen = {};
