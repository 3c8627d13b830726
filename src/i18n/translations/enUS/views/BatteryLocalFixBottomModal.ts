export const BatteryLocalFixBottomModal = {};
