export const CollectionQrScannerScreen = {
  scanQrCode: 'Collect a vehicle by scanning its QR or Frame VIN code',
  genericErrorDialogTitle: 'This vehicle cannot be collected',
  collectInWaitingForDeployment: {
    title: 'This vehicle is waiting for deployment',
    deploymentFlowMessage: 'You need to finish the deployment in the deployment flow',
  },
};
