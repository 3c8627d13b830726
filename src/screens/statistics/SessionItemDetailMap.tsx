import {useEffect} from 'react';
import {useDispatch} from 'react-redux';

import {LocationMap} from '../../components/map/LocationMap';
import {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';
import type {StatisticsSessionDetail} from '../../gen/didodoVazaz/records/StatisticsSessionDetail';
import {cityAreaGetListAsyncActions} from '../../rdx/cityArea/actions';
import {doesTaskEndAtSpot} from './doesTaskEndAtSpot';

const areaTypes = [RentalCityAreaType.CHARGER_RESPONSIBILITY];
const areaTypesWithSpots = [...areaTypes, RentalCityAreaType.DEPLOYMENT_SPOT];

interface TaskLocationMapProps {
  sessionDetail: StatisticsSessionDetail;
  lat: number;
  lng: number;
}

function TaskLocationMap({sessionDetail, ...place}: TaskLocationMapProps) {
  const dispatch = useDispatch();
  const isAtSpots = doesTaskEndAtSpot(sessionDetail.task_type);
  useEffect(() => {
    dispatch(cityAreaGetListAsyncActions.request());
  }, [dispatch, sessionDetail]);
  return (
    <LocationMap
      {...place}
      iconName="task-location"
      areaTypes={isAtSpots ? areaTypesWithSpots : areaTypes}
      hasSpots={isAtSpots}
      testID={$tid.screens.SessionItemDetailScreen.map}
    />
  );
}

/** Shows where the task took place, or nothing if the position is unknown. */
export function SessionItemDetailMap({sessionDetail}: {sessionDetail: StatisticsSessionDetail}) {
  const {lat, lng} = sessionDetail;
  if (lat == null || lng == null) return null;
  // The map reads its position only once. The key creates a new map when the position changes.
  return <TaskLocationMap key={`${lat} ${lng}`} sessionDetail={sessionDetail} lat={lat} lng={lng} />;
}
