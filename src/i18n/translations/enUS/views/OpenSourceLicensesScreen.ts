export const OpenSourceLicensesScreen = {};
