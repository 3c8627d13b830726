import type {BackButton, BackPressHandler} from './backButton.types';

/** The handler added last comes first. */
const backPressHandlers: BackPressHandler[] = [];

// Browsers have no hardware back button. Tests simulate it with a cancelable "hardwareBackPress" event on `window`.
window.addEventListener('hardwareBackPress', event => {
  if ([...backPressHandlers].some(handler => handler())) event.preventDefault();
});

export const backButton: BackButton = {
  addHandler(handler) {
    // The same function may be added twice. With a wrapper for each call, removing one doesn't affect the other.
    const entry = () => handler();
    backPressHandlers.unshift(entry);
    return () => {
      backPressHandlers.splice(backPressHandlers.indexOf(entry), 1);
    };
  },
};
