const switchRoles = ['switch', 'checkbox', 'radio'];

/**
 * Lets Enter and Space press switches, check boxes and radio buttons once. By itself the library's web version knows
 * only Enter there, and a browser adds a press of the button around such a control.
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
