export const TasksNavigationEndScreen = {
  onCompleteTitle: 'All tasks completed',
  title: 'Navigation ended',
  message:
    'The next important step is to create a battery return report in the warehouse. It’s highly recommended not to delay this.',
};
