export const BatteryMaintenanceStartScreen = {
  navigation: {
    repairBattery: 'Repair battery',
    repairBatteryDescription: 'Manage battery issues and repair session',
    inspectBattery: 'Inspect battery',
    inspectBatteryDescription: 'Inspect a battery individually and send it to service',
    sendToCharge: 'Send to charge',
    sendToChargeDescription: 'Send batteries to charge in bulk',
    putOnHold: 'Send to on-hold',
    putOnHoldDescription: 'Send batteries to on-hold in bulk',
  },
};
