import type {AnimationItem} from 'lottie-web';
import {useEffect, useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';

import {loadModuleWithRetry} from '../../utils/loadModuleWithRetry';
import type {VectorAnimationViewProps} from './VectorAnimationView.types';

const svgAspectRatioByResizeMode = {cover: 'xMidYMid slice', contain: 'xMidYMid meet', center: 'xMidYMid meet'};

// Load the player separately from the main bundle, because the app's first screen doesn't need it.
const lottiePlayerPromise = loadModuleWithRetry(() => import('lottie-web/build/player/lottie_light'));

/**
 * Uses a player that is bundled with the app. The library used on phones would download its player from another server.
 */
export function VectorAnimationView({
  ref,
  source,
  autoPlay,
  loop,
  resizeMode = 'contain',
  ...props
}: VectorAnimationViewProps) {
  const container = useRef<View>(null);
  const animation = useRef<AnimationItem>(undefined);
  useImperativeHandle(
    ref,
    () => ({
      play: () => animation.current?.goToAndPlay(0),
      pause: () => animation.current?.pause(),
      resume: () => animation.current?.play(),
      reset: () => animation.current?.goToAndStop(0),
    }),
    [],
  );
  useEffect(() => {
    let isMounted = true;
    void lottiePlayerPromise.then(({default: lottie}) => {
      if (!isMounted) return;
      animation.current = lottie.loadAnimation({
        container: container.current as unknown as Element,
        // Pass a copy, because the player modifies the data.
        animationData: structuredClone(source),
        autoplay: autoPlay,
        loop,
        rendererSettings: {preserveAspectRatio: svgAspectRatioByResizeMode[resizeMode]},
      });
    });
    return () => {
      isMounted = false;
      animation.current?.destroy();
    };
  }, [source, autoPlay, loop, resizeMode]);
  return <View ref={container} {...props} />;
}
