import sortBy from 'lodash/sortBy';
import {useMemo} from 'react';
import {useIntl} from 'react-intl';
import {useSelector} from 'react-redux';

import {getAvailableCities} from '../profile/selectors';

export interface ActiveCityOption {
  /** City ID, or null for the city at the worker's position. */
  value: number | null;
  label: string;
}

/**
 * Returns an option for the city at the worker's position, followed by the cities in the worker's profile. The cities
 * are sorted by name, with uppercase letters before lowercase ones.
 */
export function useActiveCityOptions(): ActiveCityOption[] {
  const intl = useIntl();
  const cities = useSelector(getAvailableCities);
  return useMemo(() => {
    const options = cities.map(({id, name}) => ({value: id, label: name}));
    return [
      {value: null, label: intl.formatMessage({id: $tk.views.Profile.defaultActiveCityOptionName})},
      ...sortBy(options, 'label'),
    ];
  }, [intl, cities]);
}
