import {type ComponentType, lazy, type ReactNode, Suspense} from 'react';

import {loadModuleWithRetry} from './loadModuleWithRetry';

/** Creates a component whose code is loaded when it's first rendered. Shows the fallback, if any, until then. */
export function createLazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  fallback: ReactNode = null,
): ComponentType<Props> {
  const Component = lazy(async () => ({default: await loadModuleWithRetry(load)})) as unknown as ComponentType<Props>;
  return function LazyComponent(props: Props) {
    return (
      <Suspense fallback={fallback}>
        <Component {...props} />
      </Suspense>
    );
  };
}
