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

/** Shows the number of unread news items on the menu button of an app bar. */
export const MenuButtonBadge = ({iconName, ...props}: MenuButtonBadgeProps) =>
  // Don't run the news selectors on screens without a menu button. The first screens of the app have none, and
  // processing the news would delay them.
  iconName === 'burger' ? <UnreadNewsBadge {...props} /> : null;

/** Renders nothing for users whose only role is city official, because they don't see news. */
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
