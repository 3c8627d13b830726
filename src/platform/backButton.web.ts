import type {BackButton, BackPressHandler} from './backButton.types';

/** Newest first. */
const backPressHandlers: BackPressHandler[] = [];

// A browser has no such button; a test presses it with a cancelable "hardwareBackPress" event of the window.
window.addEventListener('hardwareBackPress', event => {
  if ([...backPressHandlers].some(handler => handler())) event.preventDefault();
});

export const backButton: BackButton = {
  addHandler(handler) {
    // Wrapped, so that a handler given twice is removed once.
    const entry = () => handler();
    backPressHandlers.unshift(entry);
    return () => {
      backPressHandlers.splice(backPressHandlers.indexOf(entry), 1);
    };
  },
};
