import {useDispatch} from 'react-redux';

import {RentalCityAreaType} from '../../../gen/didodoVazaz/enums/RentalCityAreaType';
import {cityAreaGetListAsyncActions} from '../../../rdx/cityArea/actions';
import {nextPositionBySensorAction} from '../../../rdx/position/actions';
import {useMount} from '../../../utils/hooks/useMount';
import {TasksNavigationCityAreaSelectScreen} from '../../tasksNavigation/TasksNavigationCityAreaSelectScreen';
import {sampleAreas, sampleCenter} from './mapSamples';

const route = {params: {cityAreasTypes: Object.values(RentalCityAreaType)}};

export function AreaChoiceSection() {
  const dispatch = useDispatch();
  useMount(() => {
    dispatch(cityAreaGetListAsyncActions.success({areas: sampleAreas}));
    const coords = {latitude: sampleCenter.lat, longitude: sampleCenter.lng};
    dispatch(nextPositionBySensorAction({coords, timestamp: Date.now()}));
  });
  return <TasksNavigationCityAreaSelectScreen route={route} />;
}
