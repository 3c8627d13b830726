import type {BackButton, BackPressHandler} from './backButton.types';

/** Newest first. */
const handlers: BackPressHandler[] = [];

// A browser has no such button; a test presses it with a cancelable "hardwareBackPress" event of the window.
window.addEventListener('hardwareBackPress', event => {
  if ([...handlers].some(handler => handler())) event.preventDefault();
});

export const backButton: BackButton = {
  addHandler(handler) {
    // Wrapped, so that a handler given twice is removed once.
    const entry = () => handler();
    handlers.unshift(entry);
    return () => {
      handlers.splice(handlers.indexOf(entry), 1);
    };
  },
};
