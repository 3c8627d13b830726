export const SparePartConfirmationModal = {};
