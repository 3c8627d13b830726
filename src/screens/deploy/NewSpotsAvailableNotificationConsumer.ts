import {useEffect, useRef} from 'react';
import {useSelector} from 'react-redux';

import {useMapViewContext} from '../../components/map/MapViewContext';
import {hasSpotLocation, type LocatedSpot} from '../../components/map/spots/spotShapes';
import {useToast} from '../../components/notices/useToast';
import type {DeploymentSpot} from '../../gen/didodoVazaz/records/DeploymentSpot';
import {selectSpots, selectSpotsRequestState} from '../../rdx/deploy/spots/selectors';
import {NetworkRequestState} from '../../rdx/helpers/requestState';
import {spotToastOptions} from './spotToastOptions';

const MAP_EDGE_MARGIN = 100;

const getBoundsCorner = (spots: LocatedSpot[], minOrMax: (...values: number[]) => number) => ({
  lat: minOrMax(...spots.map(({lat}) => lat)),
  lng: minOrMax(...spots.map(({lng}) => lng)),
});

/** Shows a toast when new spots have been added. Pressing the toast shows them on the map. */
export function NewSpotsAvailableNotificationConsumer() {
  const {showToast} = useToast();
  const {fitMapIntoPositionRadius, fitMapIntoBounds} = useMapViewContext();
  const spots = useSelector(selectSpots);
  const requestState = useSelector(selectSpotsRequestState);
  const hasRequestedSpots = useRef(false);
  const knownSpots = useRef<DeploymentSpot[]>([]);
  const newSpots = useRef<DeploymentSpot[]>([]);
  const isShown = useRef(false);

  useEffect(() => {
    // Until this screen has requested the spots, the store may contain old ones from an earlier visit. Ignore those.
    if (requestState === NetworkRequestState.STARTED) hasRequestedSpots.current = true;
    if (requestState !== NetworkRequestState.SUCCESS || !hasRequestedSpots.current || spots === knownSpots.current)
      return;
    const knownIds = new Set(knownSpots.current.map(({id}) => id));
    newSpots.current = knownIds.size ? spots.filter(({id}) => !knownIds.has(id)) : [];
    knownSpots.current = spots;
    if (!newSpots.current.length || isShown.current) return;

    const showNewSpots = () => {
      const located = newSpots.current.filter(hasSpotLocation).filter(({lat, lng}) => lat !== 0 && lng !== 0);
      if (located.length === 1) fitMapIntoPositionRadius(located[0]);
      if (located.length > 1) {
        fitMapIntoBounds(getBoundsCorner(located, Math.max), getBoundsCorner(located, Math.min), MAP_EDGE_MARGIN);
      }
    };
    isShown.current = true;
    showToast({
      ...spotToastOptions,
      messageIntlId: $tk.views.DeploySessionMapScreen.newPrioritySpotsMessage,
      onPress: showNewSpots,
      onHide: () => {
        isShown.current = false;
      },
    });
  }, [spots, requestState, showToast, fitMapIntoPositionRadius, fitMapIntoBounds]);
  return null;
}
