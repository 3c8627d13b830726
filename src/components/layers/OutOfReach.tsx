import {type Ref} from 'react';
import {View, type ViewProps} from 'react-native';

interface OutOfReachProps extends ViewProps {
  ref?: Ref<View>;
  isOutOfReach?: boolean;
}

/** What shows and yet takes neither the focus nor a screen reader's visit. */
export function OutOfReach({isOutOfReach = true, ...rest}: OutOfReachProps) {
  // Phones know the one property, browsers the other.
  const browserProps = {inert: isOutOfReach};
  return (
    <View
      collapsable={false}
      importantForAccessibility={isOutOfReach ? 'no-hide-descendants' : 'auto'}
      {...browserProps}
      {...rest}
    />
  );
}
