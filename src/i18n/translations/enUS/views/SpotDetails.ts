export const SpotDetails = {
  markSpotAsFull: 'Mark spot as already full',
  spotIsLocked: 'Spot is locked',
  spotMarkedAsFullMessage: '✅ Spot marked as full',
  spotNameCopiedMessage: '✅ Spot name copied to clipboard',
};
