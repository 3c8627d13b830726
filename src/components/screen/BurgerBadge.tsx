import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';

import {selectUnreadNewsCount} from '../../rdx/news/selectors';
import {isUserCityOfficial, isUserSingleRole} from '../../rdx/profile/selectors';
import {type IconName} from '../../uikit';
import {Label} from './Label';

interface BurgerBadgeProps {
  iconName?: IconName;
  backgroundColor: string;
  style: StyleProp<ViewStyle>;
}

/** The count of unread news on a bar's menu button. Who is a city official alone has no news in the menu. */
export function BurgerBadge({iconName, backgroundColor, style}: BurgerBadgeProps) {
  const count = useSelector(selectUnreadNewsCount);
  const isOfficial = useSelector(isUserCityOfficial);
  const hasSingleRole = useSelector(isUserSingleRole);
  if (iconName !== 'burger' || count <= 0 || (isOfficial && hasSingleRole)) return null;
  return (
    <View style={[styles.badge, style]}>
      <Label value={count} backgroundColor={backgroundColor} />
    </View>
  );
}

const styles = StyleSheet.create({badge: {position: 'absolute', pointerEvents: 'none'}});
