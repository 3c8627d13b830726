export const VehicleInspectionReportScreen = {
  title: 'Add issues',
  issueToInspectLeft: 'There {count, plural, =1 {is # issue report} other {are # issue reports}} to inspect',
  noCategoriesPlaceholder: 'There are no issue categories for selected vehicle',
  noCategoriesPlaceholderWithSearch: 'No issue subcategories found for "{searchValue}"',
};
