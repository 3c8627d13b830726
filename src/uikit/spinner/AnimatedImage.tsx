import {memo} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {VectorAnimationView} from './VectorAnimationView';
import type {VectorAnimationViewProps} from './VectorAnimationView.types';

export interface AnimatedImageProps extends VectorAnimationViewProps {
  lottieViewStyle?: StyleProp<ViewStyle>;
}

/** Vector animation that starts immediately and loops by default. */
export const AnimatedImage = memo(function AnimatedImage({style, lottieViewStyle, ...props}: AnimatedImageProps) {
  return (
    <View style={[animatedImageStyles.wrapper, style]}>
      <VectorAnimationView
        {...props}
        resizeMode={props.resizeMode ?? 'cover'}
        autoPlay={props.autoPlay ?? true}
        loop={props.loop ?? true}
        style={[animatedImageStyles.animation, lottieViewStyle]}
      />
    </View>
  );
});

const animatedImageStyles = StyleSheet.create({
  wrapper: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  animation: {width: '100%'},
});
