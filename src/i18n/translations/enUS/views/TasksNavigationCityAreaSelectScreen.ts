export const TasksNavigationCityAreaSelectScreen = {};
