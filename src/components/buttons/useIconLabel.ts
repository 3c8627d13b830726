import {type IconName, useIntlMessage} from '../../uikit';

const texts = $tk.iconButtons;

/** What a button with this icon does wherever it stands; any other needs an `accessibilityLabel` of its own. */
const textIds: Partial<Record<IconName, string>> = {
  'arrow-left': $tk.actions.back,
  burger: texts.menu,
  close: texts.close,
  filter: texts.filter,
  flash: texts.flash,
  'flash-filled': texts.flash,
  info: texts.info,
  list: texts.list,
  'menu-vertical': $tk.actions.more,
  minus: texts.minus,
  nearme: texts.navigate,
  plus: texts.plus,
  refresh: $tk.actions.tryAgain,
  'refresh-filled': $tk.actions.tryAgain,
  search: texts.search,
  torch: texts.torch,
};

/** The name of a button that shows its icon alone. */
export function useIconLabel(iconName?: IconName, accessibilityLabel?: string): string | undefined {
  const iconText = useIntlMessage(iconName && textIds[iconName]);
  return accessibilityLabel ?? iconText;
}
