export const SearchReportScreen = {};
