export const TasksNavigationCityAreaSelectScreen = {
  areaSelectTitle: 'Choose area of operation',
};
