import {useDispatch, useSelector} from 'react-redux';

import {setActiveCityAction} from '../../rdx/activeCity/actions';
import {getSelectedActiveCity} from '../../rdx/activeCity/selectors';
import {useActiveCityOptions} from '../../rdx/activeCity/useActiveCityOptions';
import {SingleChoiceScreen} from './SingleChoiceScreen';

export function ActiveCityChangeScreen() {
  const dispatch = useDispatch();
  const selected = useSelector(getSelectedActiveCity) ?? 0;
  // Both 0 and null mean "no city", but only 0 makes the app reload its configuration. So replace null with 0.
  const items = useActiveCityOptions().map(({value, label}) => ({value: value ?? 0, label}));
  return (
    <SingleChoiceScreen
      headingIntlId={$tk.views.Profile.activeCity}
      items={items}
      selected={selected}
      onSelect={city => dispatch(setActiveCityAction(city))}
      testID={$tid.screens.ActiveCityScreen.view}
    />
  );
}
