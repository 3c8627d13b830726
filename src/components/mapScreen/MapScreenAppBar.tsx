import {useDispatch, useSelector} from 'react-redux';

import {changeScootersListVisibilityAction} from '../../rdx/collection/actions';
import {toggleFiltersPanelAction} from '../../rdx/collection/filters/actions';
import {selectIsScootersListVisible} from '../../rdx/collection/selectors';
import {toggleMapSettingsPanelAction} from '../../rdx/map/actions';
import {Accent} from '../screen/Accent';
import {FloatingAppBar} from '../screen/FloatingAppBar';
import type {ScreenTitleType} from '../screen/ScreenTitle';

interface MapScreenAppBarProps {
  headingType: ScreenTitleType;
  leftButton: 'menu' | 'none';
}

/** App bar for maps with vehicles, with a button that switches between the map and the list. */
export function MapScreenAppBar({headingType, leftButton}: MapScreenAppBarProps) {
  const dispatch = useDispatch();
  const isListVisible = useSelector(selectIsScootersListVisible);
  const toggleList = () => {
    dispatch(changeScootersListVisibilityAction(!isListVisible));
    dispatch(toggleFiltersPanelAction(false));
    dispatch(toggleMapSettingsPanelAction(false));
  };
  return (
    <FloatingAppBar
      accent={Accent.DARK}
      headingType={headingType}
      leftButton={leftButton}
      secondaryActionButtonIcon={isListVisible ? 'route' : 'list'}
      secondaryActionLabelIntlId={isListVisible ? $tk.iconButtons.map : $tk.iconButtons.list}
      onSecondaryActionButtonPress={toggleList}
    />
  );
}
