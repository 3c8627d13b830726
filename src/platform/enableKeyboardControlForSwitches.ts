/** Not needed on Android, where React Native's controls already support keyboards. */
export const enableKeyboardControlForSwitches = () => {};
