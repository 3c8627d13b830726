export const MissingSpareParts = {
  title: 'Missing spare parts {count, plural, =0 {} other {(#)}}',
  hint: 'Search by name or ID',
  noResults:
    'No missing parts added yet. Search or scan the QR code of the spare part to add it as a missing part for this vehicle.',
};
