export const BatteryInventoryMaintenanceMechanicScanScreen = {
  title: 'Scan battery',
  scannerMessage: 'Scan battery to triage',
  actionDoneSnackbarMessage: 'Battery successfully sent to {targetState} state',
};
