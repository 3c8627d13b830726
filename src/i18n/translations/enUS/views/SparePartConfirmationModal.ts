export const SparePartConfirmationModal = {
  confirmReplacementTitle: 'Confirm replacement',
  confirmReplacementMessage: 'Spare part {installedItemData} will be replaced with {itemData}.',
  confirmInstallationTitle: 'Confirm installation',
  confirmInstallationMessage: 'Spare part {itemData} will be installed.',
};
