export const DeploySessionMapScreen = {
  allPhotosLabel: 'All photos',
  newPrioritySpotsMessage: 'Keep deploying at the new priority spots.',
  unlockSpot: 'Unlock spot',
  spotAboutToExpire: 'Spot lock is about to expire',
  unlockSpotWithTimer: 'Unlock ({timer})',
  lockSpot: 'Lock spot',
};
