import {type Ref} from 'react';
import {View, type ViewProps} from 'react-native';

interface InertViewProps extends ViewProps {
  ref?: Ref<View>;
  isInert?: boolean;
}

/** While `isInert` is true, the content stays visible, but neither keyboard focus nor a screen reader can reach it. */
export function InertView({isInert = true, ...rest}: InertViewProps) {
  // Browsers support `inert`, Android supports `importantForAccessibility`.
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
