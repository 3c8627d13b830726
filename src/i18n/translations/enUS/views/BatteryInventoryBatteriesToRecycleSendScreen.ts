export const BatteryInventoryBatteriesToRecycleSendScreen = {
  title: 'Define reasons',
};
