import {useSelector} from 'react-redux';

import {getSelectedActiveCity} from './selectors';
import {type ActiveCityOption, useActiveCityOptions} from './useActiveCityOptions';

/** None for a city that the profile does not list, and for the stored 0. */
export function useActiveCity(): ActiveCityOption | undefined {
  const selected = useSelector(getSelectedActiveCity);
  return useActiveCityOptions().find(({value}) => value === selected);
}
