import {useEffect, useRef} from 'react';
import {useSelector} from 'react-redux';

import {useMapViewContext} from '../../components/map/MapViewContext';
import {hasSpotLocation, type LocatedSpot} from '../../components/map/spots/spotShapes';
import {useToast} from '../../components/notices/useToast';
import type {DeploymentSpot} from '../../gen/didodoVazaz/records/DeploymentSpot';
import {selectSpots, selectSpotsRequestState} from '../../rdx/deploy/spots/selectors';
import {NetworkRequestState} from '../../rdx/helpers/requestState';
import {noticeOptions} from './noticeOptions';

const EDGE_MARGIN = 100;

const getCorner = (spots: LocatedSpot[], choose: (...values: number[]) => number) => ({
  lat: choose(...spots.map(({lat}) => lat)),
  lng: choose(...spots.map(({lng}) => lng)),
});

/** Tells of spots that a later list brings, and shows them when pressed. */
export function NewSpotsAvailableNotificationConsumer() {
  const {showToast} = useToast();
  const {fitMapIntoPositionRadius, fitMapIntoBounds} = useMapViewContext();
  const spots = useSelector(selectSpots);
  const requestState = useSelector(selectSpotsRequestState);
  const hasAsked = useRef(false);
  const knownSpots = useRef<DeploymentSpot[]>([]);
  const newSpots = useRef<DeploymentSpot[]>([]);
  const isShown = useRef(false);

  useEffect(() => {
    // What an earlier visit left in the store is no list of this one.
    if (requestState === NetworkRequestState.STARTED) hasAsked.current = true;
    if (requestState !== NetworkRequestState.SUCCESS || !hasAsked.current || spots === knownSpots.current) return;
    const knownIds = new Set(knownSpots.current.map(({id}) => id));
    newSpots.current = knownIds.size ? spots.filter(({id}) => !knownIds.has(id)) : [];
    knownSpots.current = spots;
    if (!newSpots.current.length || isShown.current) return;

    const showNewSpots = () => {
      const located = newSpots.current.filter(hasSpotLocation).filter(({lat, lng}) => lat !== 0 && lng !== 0);
      if (located.length === 1) fitMapIntoPositionRadius(located[0]);
      if (located.length > 1) {
        fitMapIntoBounds(getCorner(located, Math.max), getCorner(located, Math.min), EDGE_MARGIN);
      }
    };
    isShown.current = true;
    showToast({
      ...noticeOptions,
      messageIntlId: $tk.views.DeploySessionMapScreen.newPrioritySpotsMessage,
      onPress: showNewSpots,
      onHide: () => {
        isShown.current = false;
      },
    });
  }, [spots, requestState, showToast, fitMapIntoPositionRadius, fitMapIntoBounds]);
  return null;
}
