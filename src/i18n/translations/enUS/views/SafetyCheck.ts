export const SafetyCheck = {
  title: 'Inspect vehicle condition',
  vehicleIsFineButton: 'Vehicle is fine',
  vehicleHasIssuesButton: 'Submit issues ({number})',
  issueDetectedTitle: 'Safety issue detected',
  issueDetectedText: 'Vehicle ({uuid}) will be hidden from users due to a safety issue',
  issueDetectedCollectConfirmationTitle: 'Will you collect the vehicle now?',
  completedNoIssues: '{uuid} safety check completed',
  completedNoIssuesMessage: 'All previously reported errors will be cleared',
  completedWithIssues: '{uuid} isolated due to safety issue',
};
