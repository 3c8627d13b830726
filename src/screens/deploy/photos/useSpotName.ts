import {useSelector} from 'react-redux';

import type {DeploySessionDetail} from '../../../gen/didodoVazaz/records/DeploySessionPhotos';
import {selectSpotDetails} from '../../../rdx/deploy/spots/selectors';
import type {RootState} from '../../../rdx/rootState';

/** Returns the name of the spot where the session took place, or undefined if it wasn't at a known spot. */
export const useSpotName = (session?: DeploySessionDetail) =>
  useSelector((state: RootState) =>
    session?.city_area_id == null ? undefined : selectSpotDetails(state, session.city_area_id)?.name,
  );
