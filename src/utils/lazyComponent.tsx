import {type ComponentType, lazy, Suspense} from 'react';

import {loadPatiently} from './loadPatiently';

/** A component whose code is loaded when it is first shown; until then nothing shows. */
export function lazyComponent<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  const Component = lazy(async () => ({default: await loadPatiently(load)})) as unknown as ComponentType<Props>;
  return function LazyComponent(props: Props) {
    return (
      <Suspense fallback={null}>
        <Component {...props} />
      </Suspense>
    );
  };
}
