import type {BackButton, BackPressHandler} from './backButton.types';

/** The handler added last comes first. */
const backPressHandlers: BackPressHandler[] = [];

// Browsers have no hardware back button. Tests simulate it with a cancelable "hardwareBackPress" event on `window`.
window.addEventListener('hardwareBackPress', event => {
  if ([...backPressHandlers].some(handler => handler())) event.preventDefault();
});

export const backButton: BackButton = {
  addHandler(handler) {
    // Wrap the handler, so that the same function can be added twice and each entry can be removed on its own.
    const entry = () => handler();
    backPressHandlers.unshift(entry);
    return () => {
      backPressHandlers.splice(backPressHandlers.indexOf(entry), 1);
    };
  },
};
