import type {Ref} from 'react';
// eslint-disable-next-line no-restricted-imports
import * as ReactNative from 'react-native';

import {usePressAfterRender} from '../../utils/hooks/usePressAfterRender';

type WithRef<Props> = Props & {ref?: Ref<ReactNative.View>};

// The same components as in React Native, but each press sees the result of the previous one.

export const TouchableOpacity = ({onPress, ...rest}: WithRef<ReactNative.TouchableOpacityProps>) => (
  <ReactNative.TouchableOpacity {...rest} onPress={usePressAfterRender(rest.disabled ? undefined : onPress)} />
);

export const TouchableHighlight = ({onPress, ...rest}: WithRef<ReactNative.TouchableHighlightProps>) => (
  <ReactNative.TouchableHighlight {...rest} onPress={usePressAfterRender(rest.disabled ? undefined : onPress)} />
);

export const Pressable = ({onPress, ...rest}: WithRef<ReactNative.PressableProps>) => (
  <ReactNative.Pressable {...rest} onPress={usePressAfterRender(rest.disabled ? undefined : onPress)} />
);
