import {useDispatch, useSelector} from 'react-redux';

import {setActiveCityAction} from '../../rdx/activeCity/actions';
import {getSelectedActiveCity} from '../../rdx/activeCity/selectors';
import {useActiveCityOptions} from '../../rdx/activeCity/useActiveCityOptions';
import {ChoiceScreen} from './ChoiceScreen';

export function ActiveCityChangeScreen() {
  const dispatch = useDispatch();
  const selected = useSelector(getSelectedActiveCity) ?? 0;
  // A change to 0 loads the configurations again, one to null does not.
  const items = useActiveCityOptions().map(({value, label}) => ({value: value ?? 0, label}));
  return (
    <ChoiceScreen
      headingIntlId={$tk.views.Profile.activeCity}
      items={items}
      selected={selected}
      onSelect={city => dispatch(setActiveCityAction(city))}
      testID={$tid.screens.ActiveCityScreen.view}
    />
  );
}
