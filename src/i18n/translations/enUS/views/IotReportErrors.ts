export const IotReportErrors = {};
