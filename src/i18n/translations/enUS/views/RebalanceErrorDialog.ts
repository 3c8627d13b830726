export const RebalanceErrorDialog = {
  failTaskOutsideOfSpot: {
    title: 'Rebalance outside spot',
    message: 'You are trying to deploy vehicle out of spot. If you continue the task will be failed',
  },
  failTaskDeployNearby: {
    title: 'Rebalance in the same place',
    message: 'You are trying to deploy vehicle on the same place. If you continue the task will be failed',
  },
};
