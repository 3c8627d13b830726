export const SwappableBattery = {
  unlockBattery: 'Unlock battery',
};
