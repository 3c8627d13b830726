import {getLinkingURL} from 'expo-linking';
import {lazy, type ReactNode, Suspense} from 'react';

// The build setting decides here, in plain sight of the bundler: without it the gallery is not in the bundle.
const KitGalleryScreen =
  process.env.EXPO_PUBLIC_KIT_GALLERY === '1'
    ? lazy(async () => ({default: (await import('../screens/gallery/KitGalleryScreen')).KitGalleryScreen}))
    : undefined;

/** Shows the gallery in place of the app at the address /kit-gallery, or one section at /kit-gallery/<section>. */
export function KitGallery({children}: {children: ReactNode}) {
  const address = KitGalleryScreen && /\/kit-gallery(?:\/([\w-]+))?\/?(?:[?#]|$)/.exec(getLinkingURL() ?? '');
  if (!KitGalleryScreen || !address) return children;
  return (
    <Suspense fallback={null}>
      <KitGalleryScreen section={address[1]} />
    </Suspense>
  );
}
