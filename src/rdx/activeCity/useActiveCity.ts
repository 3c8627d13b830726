import {useSelector} from 'react-redux';

import {getSelectedActiveCity} from './selectors';
import {type ActiveCityOption, useActiveCityOptions} from './useActiveCityOptions';

/** Returns the option for the selected city, or undefined if the profile doesn't contain that city. */
export function useActiveCity(): ActiveCityOption | undefined {
  const selected = useSelector(getSelectedActiveCity);
  return useActiveCityOptions().find(({value}) => value === selected);
}
