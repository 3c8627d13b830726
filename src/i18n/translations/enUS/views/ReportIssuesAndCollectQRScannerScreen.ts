export const ReportIssuesAndCollectQRScannerScreen = {
  message: 'Scan QR or Frame VIN code to report issues and collect',
};
