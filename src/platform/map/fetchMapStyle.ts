import type {StyleSpecification} from 'maplibre-gl';

import {retryRequest} from '../../utils/retryRequest';
import {withMapAccessToken} from './mapAccessToken';

const RETRY_DELAY_MS = 2000;

async function fetchOnce(url: string): Promise<StyleSpecification> {
  const response = await fetch(withMapAccessToken(url));
  if (!response.ok) throw new Error(`The request for the map's style failed with status ${response.status}`);
  return response.json();
}

/**
 * Fetches a map style, and retries until it succeeds. Returns undefined if `isStillNeeded` returns false, for example
 * because the worker has selected another style.
 */
export async function fetchMapStyle(
  url: string,
  isStillNeeded: () => boolean,
): Promise<StyleSpecification | undefined> {
  const style = await retryRequest(() => (isStillNeeded() ? fetchOnce(url) : Promise.resolve(undefined)), {
    retries: Infinity,
    getDelay: () => RETRY_DELAY_MS,
  });
  return isStillNeeded() ? style : undefined;
}
