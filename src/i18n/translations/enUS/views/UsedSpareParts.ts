export const UsedSpareParts = {
  title: 'Used spare parts {count, plural, =0 {} other {(#)}}',
  hint: 'Search by name or ID',
  noResults:
    'No used parts added yet. Search or scan the QR code of the spare part to add it as a used part for this vehicle.',
};
