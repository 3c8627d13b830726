import {type IconName, useIntlMessage} from '../../uikit';

const intlIds = $tk.iconButtons;

/** Labels for icons that always mean the same thing. Buttons with any other icon need an `accessibilityLabel`. */
const labelIntlIdByIcon: Partial<Record<IconName, string>> = {
  'arrow-left': $tk.actions.back,
  burger: intlIds.menu,
  close: intlIds.close,
  filter: intlIds.filter,
  flash: intlIds.flash,
  'flash-filled': intlIds.flash,
  info: intlIds.info,
  list: intlIds.list,
  'menu-vertical': $tk.actions.more,
  minus: intlIds.minus,
  nearme: intlIds.navigate,
  plus: intlIds.plus,
  refresh: $tk.actions.tryAgain,
  'refresh-filled': $tk.actions.tryAgain,
  search: intlIds.search,
  torch: intlIds.torch,
};

/** Returns the screen reader label for a button that shows only an icon. */
export function useIconLabel(iconName?: IconName, accessibilityLabel?: string): string | undefined {
  const iconText = useIntlMessage(iconName && labelIntlIdByIcon[iconName]);
  return accessibilityLabel ?? iconText;
}
