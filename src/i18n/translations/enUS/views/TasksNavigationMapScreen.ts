export const TasksNavigationMapScreen = {
  finishSession: 'Finish session',
  goToNextVehicle: 'Go to next vehicle',
  newVehicleNavigateTo: 'New vehicle {vehicleName} available',
};
