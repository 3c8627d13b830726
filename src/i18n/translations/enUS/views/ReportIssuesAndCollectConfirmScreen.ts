export const ReportIssuesAndCollectConfirmScreen = {};
