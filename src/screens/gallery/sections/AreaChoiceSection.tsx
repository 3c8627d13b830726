import {useDispatch} from 'react-redux';

import {RentalCityAreaType} from '../../../gen/didodoVazaz/enums/RentalCityAreaType';
import {cityAreaGetListAsyncActions} from '../../../rdx/cityArea/actions';
import {nextPositionBySensorAction} from '../../../rdx/position/actions';
import {useMount} from '../../../utils/hooks/useMount';
import {TasksNavigationCityAreaSelectScreen} from '../../tasksNavigation/TasksNavigationCityAreaSelectScreen';
import {centre, sampleAreas} from './mapSamples';

const route = {params: {cityAreasTypes: Object.values(RentalCityAreaType)}};

export function AreaChoiceSection() {
  const dispatch = useDispatch();
  useMount(() => {
    dispatch(cityAreaGetListAsyncActions.success({areas: sampleAreas}));
    const coords = {latitude: centre.lat, longitude: centre.lng};
    dispatch(nextPositionBySensorAction({coords, timestamp: Date.now()}));
  });
  return <TasksNavigationCityAreaSelectScreen route={route} />;
}
