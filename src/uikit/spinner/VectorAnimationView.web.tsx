import type {AnimationItem} from 'lottie-web';
import {useEffect, useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';

import {loadWithRetry} from '../../utils/loadWithRetry';
import type {VectorAnimationViewProps} from './VectorAnimationView.types';

const svgAspectRatioByResizeMode = {cover: 'xMidYMid slice', contain: 'xMidYMid meet', center: 'xMidYMid meet'};

// Asked for with the first animation: the first screen needs no player.
const lottiePlayer = loadWithRetry(() => import('lottie-web/build/player/lottie_light'));

/** Plays with a player that ships whole with the app, where the phone's library would load a program from elsewhere. */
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
    void lottiePlayer.then(({default: lottie}) => {
      if (!isMounted) return;
      animation.current = lottie.loadAnimation({
        container: container.current as unknown as Element,
        // The player writes into what it plays.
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
