import {getLinkingURL} from 'expo-linking';
import {lazy, type ReactNode, Suspense} from 'react';

// Compare the environment variable right here instead of using a shared constant. Otherwise, the bundler can't remove
// the gallery from builds that don't set the variable.
const KitGalleryScreen =
  process.env.EXPO_PUBLIC_KIT_GALLERY === '1'
    ? lazy(async () => ({default: (await import('../screens/gallery/KitGalleryScreen')).KitGalleryScreen}))
    : undefined;

/** Shows the design kit's gallery instead of the app at /kit-gallery, or one section at /kit-gallery/<section>. */
export function KitGalleryOrApp({children}: {children: ReactNode}) {
  const address = KitGalleryScreen && /\/kit-gallery(?:\/([\w-]+))?\/?(?:[?#]|$)/.exec(getLinkingURL() ?? '');
  if (!KitGalleryScreen || !address) return children;
  return (
    <Suspense fallback={null}>
      <KitGalleryScreen section={address[1]} />
    </Suspense>
  );
}
