import {type EffectCallback, useEffect} from 'react';

export function useMount(effect: EffectCallback): void {
  // eslint-disable-next-line react-hooks/exhaustive-deps -- runs only on mount, with the first effect
  useEffect(effect, []);
}
