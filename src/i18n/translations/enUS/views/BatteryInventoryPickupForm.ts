export const BatteryInventoryPickupForm = {
  fields: {
    fullBatteries: {
      placeholder: 'Charged batteries',
      emptyError: 'Please enter the number of charged batteries',
    },
    photos: {
      hint: 'Please take a photograph of charged batteries, which you plan to take outside of a warehouse',
      emptyError: 'At least one photo of charged batteries is required',
    },
    comment: {
      placeholder: 'Leave a note (optional)',
    },
  },
};
