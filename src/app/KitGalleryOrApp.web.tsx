import type {ReactNode} from 'react';

import {createLazyComponent} from '../utils/createLazyComponent';

const KitGalleryScreen = createLazyComponent(
  async () => (await import('../screens/gallery/KitGalleryScreen')).KitGalleryScreen,
);

/** Shows the design kit's gallery instead of the app at /kit-gallery, or one section at /kit-gallery/<section>. */
export function KitGalleryOrApp({children}: {children: ReactNode}) {
  const address = /^\/kit-gallery(?:\/([\w-]+))?\/?$/.exec(location.pathname);
  return address ? <KitGalleryScreen section={address[1]} /> : children;
}
