/** The library's controls know the keys of a phone's keyboard. */
export const enableKeyboardPresses = () => {};
