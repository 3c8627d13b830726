import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';

import {selectUnreadNewsCount} from '../../rdx/news/selectors';
import {isUserCityOfficial, isUserSingleRole} from '../../rdx/profile/selectors';
import {Colors, type IconName} from '../../uikit';
import {Label} from './Label';

interface MenuButtonBadgeProps {
  iconName?: IconName;
  style: StyleProp<ViewStyle>;
}

/** The count of unread news on a bar's menu button. */
export const MenuButtonBadge = ({iconName, ...props}: MenuButtonBadgeProps) =>
  // Bars without a menu are the first that a worker sees, and the news take time to read.
  iconName === 'burger' ? <UnreadNewsBadge {...props} /> : null;

/** Who is a city official alone has no news in the menu. */
function UnreadNewsBadge({style}: Omit<MenuButtonBadgeProps, 'iconName'>) {
  const count = useSelector(selectUnreadNewsCount);
  const isOfficial = useSelector(isUserCityOfficial);
  const hasSingleRole = useSelector(isUserSingleRole);
  if (count <= 0 || (isOfficial && hasSingleRole)) return null;
  return (
    <View style={[styles.badge, style]}>
      <Label value={count} backgroundColor={Colors.bg.dangerPrimary} />
    </View>
  );
}

const styles = StyleSheet.create({badge: {position: 'absolute', pointerEvents: 'none'}});
