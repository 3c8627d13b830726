export const menu = {
  action: {
    collection: 'Collection',
    checkIn: 'Check-in',
    checkOut: 'Check-out',
    maintenance: 'Maintenance',
    deployment: 'Deployment',
    settings: 'Settings',
    statistics: 'Statistics',
    news: "What's new",
    batteryInventory: 'Battery inventory',
    batteryMaintenance: 'Battery maintenance',
    areasStatistics: 'Areas statistics',
    responsibilityAreas: 'Responsibility areas',
    officialsInspection: 'Inspection',
    logOut: 'Log out',
    vehicleSearchDebug: 'Vehicle search debug',
  },
};
