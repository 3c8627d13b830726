export const ResponsibilityAreasScreen = {
  schedules: {
    removeConfirm: {
      title: 'Remove driver',
      message: 'Are you sure you want to remove the driver from the area?',
    },
    titleSelected: 'Area schedules',
    title: 'Areas schedules',
    backToList: 'Back to list',
    numberOfDriversAssigned: '{number, plural, =0 {None} other {#}} assigned',
    addDriver: 'Add driver',
  },
};
