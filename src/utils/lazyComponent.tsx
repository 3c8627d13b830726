import {type ComponentType, lazy, type ReactNode, Suspense} from 'react';

import {loadWithRetry} from './loadWithRetry';

/** A component whose code is loaded when it is first shown; until then the fallback shows, or nothing. */
export function lazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  fallback: ReactNode = null,
): ComponentType<Props> {
  const Component = lazy(async () => ({default: await loadWithRetry(load)})) as unknown as ComponentType<Props>;
  return function LazyComponent(props: Props) {
    return (
      <Suspense fallback={fallback}>
        <Component {...props} />
      </Suspense>
    );
  };
}
