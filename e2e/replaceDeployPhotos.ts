import type {DevControls} from '../devBackend/DevControls';
import type {GeoPosition} from '../devBackend/seededRandom';

/**
 * Replaces all deploy sessions with one session for each photo, newest first. Photos without a position don't appear on
 * the map.
 */
export function replaceDeployPhotos(backend: DevControls, photos: Record<string, GeoPosition | null>): void {
  const {deploy_sessions: seeded} = backend.getState();
  const [template] = Object.values(seeded);
  const now = Math.floor(Date.now() / 1000);
  const sessions = Object.entries(photos).map(([name, position], index) => {
    const id = 1000 + index;
    const session = {...template!, id, photo_url: `/__photos/${name}.png`, created: now - index};
    return [id, {...session, lat: position?.lat, lng: position?.lng}];
  });
  const removed = Object.keys(seeded).map(id => [id, null]);
  backend.patchState({deploy_sessions: Object.fromEntries([...removed, ...sessions])});
}
