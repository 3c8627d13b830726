export const DeploySessionConfirmScreen = {
  heading: 'Confirm deploy',
  headingSuccess: 'Deploy finished',
  finishDeployment: 'Finish deployment',
  retakePhoto: 'Retake photo',
  deployWarningTitle: 'Deployment warning',
  forceDeploy: 'Deploy anyway',
};
