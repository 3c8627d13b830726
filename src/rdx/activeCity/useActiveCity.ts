import {useSelector} from 'react-redux';

import {getSelectedActiveCity} from './selectors';
import {type ActiveCityOption, useActiveCityOptions} from './useActiveCityOptions';

/** Returns undefined if no city is selected, or if the profile doesn't contain it. */
export function useActiveCity(): ActiveCityOption | undefined {
  const selected = useSelector(getSelectedActiveCity);
  return useActiveCityOptions().find(({value}) => value === selected);
}
