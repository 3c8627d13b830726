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

/** Number of unread news items, shown on the menu button of an app bar. */
export const MenuButtonBadge = ({iconName, ...props}: MenuButtonBadgeProps) =>
  // Skip the selectors on screens without a menu button. These are the first screens that a worker sees, and processing
  // the news takes time.
  iconName === 'burger' ? <UnreadNewsBadge {...props} /> : null;

/** Users whose only role is city official don't see news. */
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
