/**
 * Hides covered screens without removing their layout, as on Android. Otherwise, sheets would fly in from the top when
 * the user returns.
 */
export function keepLayoutOfCoveredScreens(): void {
  const style = document.createElement('style');
  // The navigation library hides screens with this inline style. `visibility: hidden` wouldn't be enough, because the
  // screens of nested navigators override it.
  style.textContent = '#root div[style*="display: none"] {display: flex !important; content-visibility: hidden}';
  document.head.append(style);
}
