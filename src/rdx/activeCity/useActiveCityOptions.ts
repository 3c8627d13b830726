import {useMemo} from 'react';
import {useIntl} from 'react-intl';
import {useSelector} from 'react-redux';

import {getAvailableCities} from '../profile/selectors';

export interface ActiveCityOption {
  /** Null stands for the city at the worker's position. */
  value: number | null;
  label: string;
}

/**
 * Returns an option for the city at the worker's position, followed by the worker's cities by name. Uppercase letters
 * come before lowercase ones.
 */
export function useActiveCityOptions(): ActiveCityOption[] {
  const intl = useIntl();
  const cities = useSelector(getAvailableCities);
  return useMemo(() => {
    const options = cities.map(({id, name}) => ({value: id, label: name}));
    options.sort((a, b) => Number(a.label > b.label) - Number(a.label < b.label));
    return [{value: null, label: intl.formatMessage({id: $tk.views.Profile.defaultActiveCityOptionName})}, ...options];
  }, [intl, cities]);
}
