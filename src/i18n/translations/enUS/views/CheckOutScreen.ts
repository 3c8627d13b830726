export const CheckOutScreen = {};
