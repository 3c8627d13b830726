import type {Ref} from 'react';
// eslint-disable-next-line no-restricted-imports
import * as ReactNative from 'react-native';

import {usePressAfterRender} from '../../utils/hooks/usePressAfterRender';

type WithRef<Props> = Props & {ref?: Ref<ReactNative.View>};

// The same components as in React Native, but each press sees the result of the previous one.

export function TouchableOpacity({onPress, ...rest}: WithRef<ReactNative.TouchableOpacityProps>) {
  const press = usePressAfterRender(rest.disabled ? undefined : onPress);
  return <ReactNative.TouchableOpacity {...rest} onPress={press} />;
}

export function TouchableHighlight({onPress, ...rest}: WithRef<ReactNative.TouchableHighlightProps>) {
  const press = usePressAfterRender(rest.disabled ? undefined : onPress);
  return <ReactNative.TouchableHighlight {...rest} onPress={press} />;
}

export function Pressable({onPress, ...rest}: WithRef<ReactNative.PressableProps>) {
  const press = usePressAfterRender(rest.disabled ? undefined : onPress);
  return <ReactNative.Pressable {...rest} onPress={press} />;
}
