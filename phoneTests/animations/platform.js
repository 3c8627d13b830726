export const IS_ANDROID = true;
export const IS_IOS = false;
export const IS_WEB = false;
export const IS_JEST = false;
export const IS_WINDOWS = false;
export const IS_WINDOW_AVAILABLE = false;
/** Makes the library use its plain JavaScript implementation, as in a browser. */
export const SHOULD_BE_USE_WEB = true;
