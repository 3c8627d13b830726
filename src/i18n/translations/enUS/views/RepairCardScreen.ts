export const RepairCardScreen = {
  reportedIssuesWithCount: 'Reported issues {count, plural, =0 {} other {(#)}}',
  noIssuesAddedYet: 'No issues added yet',
  successDialog: {
    endRepair: {
      title: 'Repair ended',
      message: 'The repair log is submitted and the vehicle is ready for deployment now',
    },
    pauseRepair: {
      title: 'Repair paused',
      message: 'The repair progress is submitted and the vehicle is moved back to the waiting for service state',
    },
  },
  errorTitle: 'Oops, sorry!',
  maintenanceTopOffender: 'Requires closer inspection due to repeated service history',
  stateChangeTime: 'for {formattedTime}',
  lastUpdateTime: '{formattedTime} ago',
  longTimeAgoUpdate: '>30 days',
  failureDialog: {
    endRepairMissingSpareParts: {
      title: "Can't end repair",
      message:
        'There are spare parts marked as missing. Please remove all missing spare parts before ending the repair or pause the repair instead',
    },
    endRepairUnresolvedIssues: {
      title: "Can't end repair",
      message:
        'There are unresolved issues. Please mark all issues as resolved before ending the repair or pause the repair instead',
    },
    notFoundSparePart: {
      message: 'This spare part cannot be found. Please check the spare part code and try again',
    },
    maxCountReached: {
      title: 'Reached limit',
      message:
        'We cannot add more spare parts of this type. Please ensure that you have scanned correct one and try again',
    },
  },
  assignVehicleServiceDifficultyLevel: 'Assign difficulty level',
  sendToServiceButtonTitle: 'To service',
  startRepairButtonTitle: 'Start repair',
  pauseServiceButtonTitle: '{since} | Pause',
  endRepairButtonTitle: 'End repair',
  resolvedIssuesWithCount: 'Resolved issues {count, plural, =0 {(none)} other {(#)}}',
  unresolvedIssuesWithCount: 'Unresolved issues {count, plural, =0 {(none)} other {(#)}}',
  triage: {
    modalTitle: 'Please select difficulty',
    modalDescription: 'Select the estimated difficulty level to fix this\u00a0vehicle',
    levelTitles: {
      easy: 'Easy fix',
      medium: 'Medium fix',
      hard: 'Difficult fix',
    },
    levelDescriptions: {
      easy: 'Less than 15 minutes',
      medium: 'Between 15 and 30 minutes',
      hard: 'More than 30 minutes',
    },
  },
  vehicleIsFineDialog: {
    title: 'Please confirm that this vehicle is fine',
    message: 'All reported issues will be deleted and vehicle will be moved to Waiting for deploy state',
  },
  addMissingSparePartsTitle: 'Add missing parts?',
  addMissingSparePartsInWrongStateMessage:
    'Adding missing parts would change the scooter status to waiting for service',
  notifications: {
    increaseUsedSparePartTitle: '1 used spare part added',
    decreaseUsedSparePartTitle: '1 used spare part removed',
    increaseMissingSparePartTitle: '1 missing spare part added',
    decreaseMissingSparePartTitle: '1 missing spare part removed',
  },
};
