export const VehicleBottomSheet = {
  vehicleScannedByBluetooth: 'Vehicle scanned by Bluetooth',
  lockingVehicle: 'Locking',
  unlockingVehicle: 'Unlocking',
  loadingDetails: 'Getting vehicle details',
  vehicleDetailsFailure: 'Failed to get vehicle details.\nPlease check your network connection.',
};
