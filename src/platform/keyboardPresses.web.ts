const switchRoles = ['switch', 'checkbox', 'radio'];

/**
 * Lets Enter and Space toggle switches, checkboxes and radio buttons. By default, react-native-web ignores Space on
 * them, and the browser also presses the button around the control, which toggles it twice.
 */
export function enableKeyboardPresses(): void {
  const listen = (type: 'keydown' | 'keyup') =>
    window.addEventListener(
      type,
      event => {
        const {target, key, isTrusted} = event;
        if (!isTrusted || !(target instanceof HTMLElement) || !switchRoles.includes(target.getAttribute('role') ?? ''))
          return;
        if (key !== ' ' && key !== 'Enter') return;
        event.preventDefault();
        if (key === ' ') target.dispatchEvent(new KeyboardEvent(type, {key: 'Enter', bubbles: true, cancelable: true}));
      },
      {capture: true},
    );
  listen('keydown');
  listen('keyup');
}
