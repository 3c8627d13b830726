export const VehicleRebalanceInProgressDeployDialog = {
  title: 'Rebalance in progress...',
  message: 'To complete the task, please deploy the vehicle at a recommended spot in the deployment flow.',
  button: 'Go to deployment',
};
