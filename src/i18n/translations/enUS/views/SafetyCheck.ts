export const SafetyCheck = {};
