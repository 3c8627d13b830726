import {memo} from 'react';

import {Colors} from '../colors/Colors';
import {type IconName} from '../icon/Icon';
import {NavigationIconButton, type NavigationIconButtonProps} from './NavigationIconButton';

export type NavigationBackButtonProps = Omit<NavigationIconButtonProps, 'iconName'> & {iconName?: IconName};

export const NavigationBackButton = memo(function NavigationBackButton({
  iconName,
  color,
  hasMarginHorizontal = false,
  ...props
}: NavigationBackButtonProps) {
  return (
    <NavigationIconButton
      {...props}
      iconName={iconName || 'arrow-left'}
      color={color || Colors.content.primary}
      hasMarginHorizontal={hasMarginHorizontal}
    />
  );
});
