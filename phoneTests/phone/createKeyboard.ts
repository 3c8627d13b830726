import type {Device} from './Device';
import type {ViewNode} from './ViewNode';
import {windowSize} from './windowSize';

const KEYBOARD_HEIGHT = 300;

/**
 * Simulates the keyboard and the focus of text fields. Corresponds to React Native's ReactEditText.kt, and to
 * `checkForKeyboardEvents` in ReactRootView.java.
 */
export function createKeyboard(device: Device, fireEvent: (field: ViewNode, type: string) => void) {
  let focusedField: ViewNode | undefined;
  let isShown = false;
  /** The state that the app knows. Follows `isShown` after a moment. */
  let isReportedAsShown = false;

  function setFocusedField(field: ViewNode | undefined): void {
    const previous = focusedField;
    if (field?.tag === previous?.tag) return;
    focusedField = field;
    if (previous) fireEvent(previous, 'topBlur');
    if (field) fireEvent(field, 'topFocus');
  }

  function setShown(value: boolean): void {
    if (isShown === value) return;
    isShown = value;
    const height = value ? KEYBOARD_HEIGHT : 0;
    const endCoordinates = {screenX: 0, screenY: windowSize.height - height, width: windowSize.width, height};
    device.emit(value ? 'keyboardDidShow' : 'keyboardDidHide', {endCoordinates, duration: 0, easing: 'keyboard'});
    device.timers.runNatively(() => void (isReportedAsShown = value), 0);
  }

  return {
    isOpen: () => isReportedAsShown,
    /** Closes the keyboard as the back button does: the text field keeps the focus. */
    hide: () => setShown(false),
    /** Opens the keyboard, even if the text field already has the focus. */
    focus(field: ViewNode): void {
      setFocusedField(field);
      setShown(true);
    },
    /** Closes the keyboard, even if another text field has the focus. */
    blur(field: ViewNode): void {
      if (focusedField?.tag === field.tag) setFocusedField(undefined);
      setShown(false);
    },
  };
}
