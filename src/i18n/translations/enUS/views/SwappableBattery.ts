export const SwappableBattery = {};
