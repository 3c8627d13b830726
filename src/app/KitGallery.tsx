import {getLinkingURL} from 'expo-linking';
import {lazy, type ReactNode, Suspense} from 'react';

// Compare the environment variable in place. Only then can the bundler drop the gallery from builds that don't set it.
const KitGalleryScreen =
  process.env.EXPO_PUBLIC_KIT_GALLERY === '1'
    ? lazy(async () => ({default: (await import('../screens/gallery/KitGalleryScreen')).KitGalleryScreen}))
    : undefined;

/** Shows the design kit's gallery instead of the app at /kit-gallery, or one section at /kit-gallery/<section>. */
export function KitGallery({children}: {children: ReactNode}) {
  const address = KitGalleryScreen && /\/kit-gallery(?:\/([\w-]+))?\/?(?:[?#]|$)/.exec(getLinkingURL() ?? '');
  if (!KitGalleryScreen || !address) return children;
  return (
    <Suspense fallback={null}>
      <KitGalleryScreen section={address[1]} />
    </Suspense>
  );
}
