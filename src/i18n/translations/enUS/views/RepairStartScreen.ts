export const RepairStartScreen = {
  title: 'Maintenance',
  maintenanceVehicleTitle: 'Vehicle maintenance',
  maintenanceVehicleDescription: 'Inspect vehicle issues and start/continue repair session',
  removePartsTitle: 'Remove parts',
  removePartsDescription: 'Remove missing spare parts from the scanned scooters',
  addPartsTitle: 'Add parts',
  addPartsDescription: 'Add missing spare parts from the scanned scooters',
  manageOnHoldTitle: 'Manage on hold vehicles',
  manageOnHoldDescription: 'Move collected vehicles to on hold and back',
  manageTransitTitle: 'Manage in transit vehicles',
  manageTransitDescription: 'Move collected vehicles to transit and back',
};
