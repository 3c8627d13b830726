export const DeploySessionScannerScreen = {
  scannerMessage: 'Scan vehicles in order to finish the deployment flow',
  title: 'Deploy vehicles',
  finishDeploymentLabel: 'Next',
  vehicleUnlockedNotice: 'Vehicle successfully unlocked',
  lockAllVehiclesLabelWithCounter: 'Lock all vehicles {toLock, plural, =0 {} other {(#)}}',
};
