const toggleableRoles = ['switch', 'checkbox', 'radio'];

/**
 * Lets the user toggle switches, checkboxes and radio buttons with Enter and Space. By default, react-native-web
 * ignores Space on these controls. And if a control is inside a button, the browser would press that button too, so the
 * control would toggle twice.
 */
export function enableKeyboardControlForSwitches(): void {
  const listen = (type: 'keydown' | 'keyup') =>
    window.addEventListener(
      type,
      event => {
        const {target, key, isTrusted} = event;
        if (!isTrusted || (key !== ' ' && key !== 'Enter')) return;
        if (!(target instanceof HTMLElement) || !toggleableRoles.includes(target.getAttribute('role') ?? '')) return;
        event.preventDefault();
        if (key === ' ') target.dispatchEvent(new KeyboardEvent(type, {key: 'Enter', bubbles: true, cancelable: true}));
      },
      {capture: true},
    );
  listen('keydown');
  listen('keyup');
}
