export const IotLogsDetails = {};
