export const ReviewRepairLogScreen = {
  usedSpareParts: 'Used spare parts:',
  missingSpareParts: 'Missing spare parts:',
};
