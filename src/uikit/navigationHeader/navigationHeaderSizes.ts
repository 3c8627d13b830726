export const DEFAULT_ICON_SIZE = 24;
export const FLOATING_ICON_SIZE = 20;
/** Margin on a side of the header that has no button. */
export const DEFAULT_NAVIGATION_HEADER_MARGIN_HORIZONTAL = 24;
/** Maximum width of a text button's label. */
export const NAVIGATION_HEADER_TEXT_MAX_WIDTH = 80;
export const TOUCHABLE_PADDING_HORIZONTAL = 10;
export const NAVIGATION_BUTTON_MARGIN_HORIZONTAL =
  DEFAULT_NAVIGATION_HEADER_MARGIN_HORIZONTAL - TOUCHABLE_PADDING_HORIZONTAL;
export const NAVIGATION_ICON_BUTTON_GAP_SIZE = 8;

/** Returns the width and height of the button's touch area. */
export function getNavigationIconButtonSize(floating = false): number {
  return 2 * TOUCHABLE_PADDING_HORIZONTAL + (floating ? FLOATING_ICON_SIZE : DEFAULT_ICON_SIZE);
}

export function getNavigationIconButtonSizeWithMarginHorizontal(floating = false): number {
  return getNavigationIconButtonSize(floating) + 2 * NAVIGATION_BUTTON_MARGIN_HORIZONTAL;
}
