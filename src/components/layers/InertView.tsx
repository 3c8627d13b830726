import {type Ref} from 'react';
import {View, type ViewProps} from 'react-native';

interface InertViewProps extends ViewProps {
  ref?: Ref<View>;
  isInert?: boolean;
}

/** What shows and yet takes neither the focus nor a screen reader's visit. */
export function InertView({isInert = true, ...rest}: InertViewProps) {
  // Phones know the one property, browsers the other.
  const browserProps = {inert: isInert};
  return (
    <View
      collapsable={false}
      importantForAccessibility={isInert ? 'no-hide-descendants' : 'auto'}
      {...browserProps}
      {...rest}
    />
  );
}
