export const OnStreetRepairInspectScreen = {
  repairSelector: {
    canNotFix: "No, I can't",
    canFix: 'Yes, I can',
    title: 'Can you fix this\non the street?',
  },
  title: 'Inspect {vehicleUuid}',
  issueSelector: {
    title: "What's the issue?",
  },
  complete: 'Complete',
  completeNumber: 'Complete ({number})',
};
