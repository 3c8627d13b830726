import {type IconName, useIntlMessage} from '../../uikit';

const intlIds = $tk.iconButtons;

/** What a button with this icon does wherever it stands; any other needs an `accessibilityLabel` of its own. */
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

/** The name of a button that shows its icon alone. */
export function useIconLabel(iconName?: IconName, accessibilityLabel?: string): string | undefined {
  const iconText = useIntlMessage(iconName && labelIntlIdByIcon[iconName]);
  return accessibilityLabel ?? iconText;
}
