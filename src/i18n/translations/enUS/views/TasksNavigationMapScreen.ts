export const TasksNavigationMapScreen = {};
