import {type EffectCallback, useEffect} from 'react';

export function useMount(effect: EffectCallback): void {
  // eslint-disable-next-line react-hooks/exhaustive-deps -- once, with the first effect given
  useEffect(effect, []);
}
