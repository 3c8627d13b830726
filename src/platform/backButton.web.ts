import type {BackButton, BackPressHandler} from './backButton.types';

/** Newest handler first. That's also the order in which they run. */
const backPressHandlers: BackPressHandler[] = [];

// Browsers have no hardware back button. Tests simulate it with a cancelable "hardwareBackPress" event on `window`.
window.addEventListener('hardwareBackPress', event => {
  if ([...backPressHandlers].some(handler => handler())) event.preventDefault();
});

export const backButton: BackButton = {
  addHandler(handler) {
    // Wrap the handler. If the same function is added twice, each entry can then be removed separately.
    const entry = () => handler();
    backPressHandlers.unshift(entry);
    return () => {
      backPressHandlers.splice(backPressHandlers.indexOf(entry), 1);
    };
  },
};
