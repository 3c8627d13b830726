export const IotLogs = {
  hasActiveError: 'Active error',
  hasNoActiveError: 'Vehicle has no active IOT error',
  title: 'IOT Logs',
  iot: 'Vehicle IOT: {value}',
  iotFirmware: 'Iot Firmware: {value}',
  lastUpdate: 'Last IoT signal: {value}',
  activeError: 'Active error code: {value}',
  noActiveError: 'No active error',
  noLogsFound: 'No logs found',
};
