export const IotLogsDetails = {
  noDetailsFound: 'Details are not available for this error',
  description: 'Description',
  cause: 'Cause',
  solution: 'Solution',
};
