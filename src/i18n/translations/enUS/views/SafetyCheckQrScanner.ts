export const SafetyCheckQrScanner = {};
