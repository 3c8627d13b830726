export const IotLogs = {};
