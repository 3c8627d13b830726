import {memo} from 'react';

import type {IconName} from '../../uikit';
import {NavigationIconButton, type NavigationIconButtonProps} from './NavigationIconButton';

interface NavigationBackButtonProps extends Omit<NavigationIconButtonProps, 'iconName'> {
  iconName?: IconName;
}

export const NavigationBackButton = memo(function NavigationBackButton({
  iconName = 'arrow-left',
  ...buttonProps
}: NavigationBackButtonProps) {
  return <NavigationIconButton accessibilityLabel="Navigate back" {...buttonProps} iconName={iconName} />;
});
