export const CheckInScreen = {};
