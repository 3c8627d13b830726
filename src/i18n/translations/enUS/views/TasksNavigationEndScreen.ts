export const TasksNavigationEndScreen = {};
