export const BatteryInventoryReturnForm = {
  fields: {
    emptyBatteries: {
      placeholder: 'Discharged batteries',
      emptyError: 'Please enter the number of discharged batteries',
    },
    fullBatteries: {
      placeholder: 'Charged batteries',
    },
    faultyBatteries: {
      placeholder: 'Damaged batteries (optional)',
    },
    photos: {
      hint: 'Please take a photograph of batteries, which you return to a warehouse',
      emptyError: 'At least one photo of batteries is required',
    },
    comment: {
      placeholder: 'Leave a note (optional)',
    },
  },
};
