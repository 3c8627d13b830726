export const ReportIssuesAndCollectQRScannerScreen = {};
