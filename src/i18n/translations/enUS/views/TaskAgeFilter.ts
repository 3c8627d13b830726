export const TaskAgeFilter = {};
