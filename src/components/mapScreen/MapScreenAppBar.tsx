import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import {changeScootersListVisibilityAction} from '../../rdx/collection/actions';
import {toggleFiltersPanelAction} from '../../rdx/collection/filters/actions';
import {selectIsScootersListVisible} from '../../rdx/collection/selectors';
import {toggleMapSettingsPanelAction} from '../../rdx/map/actions';
import {Accent} from '../screen/Accent';
import {AppBarTransparent} from '../screen/AppBarTransparent';
import type {ScreenTitleType} from '../screen/ScreenTitle';

interface MapScreenAppBarProps {
  headingType: ScreenTitleType;
  onMenuPress?: () => void;
}

/** The bar over a map of vehicles, with the switch between map and list. */
export function MapScreenAppBar({headingType, onMenuPress}: MapScreenAppBarProps) {
  const dispatch = useDispatch();
  const {top} = useSafeAreaInsets();
  const isListVisible = useSelector(selectIsScootersListVisible);
  const toggleList = () => {
    dispatch(changeScootersListVisibilityAction(!isListVisible));
    dispatch(toggleFiltersPanelAction(false));
    dispatch(toggleMapSettingsPanelAction(false));
  };
  return (
    <View style={[styles.bar, {paddingTop: top}]}>
      <AppBarTransparent
        accent={Accent.DARK}
        headingType={headingType}
        onActionButtonPress={onMenuPress}
        secondaryActionButtonIcon={isListVisible ? 'route' : 'list'}
        secondaryActionLabelIntlId={isListVisible ? $tk.iconButtons.map : $tk.iconButtons.list}
        onSecondaryActionButtonPress={toggleList}
      />
    </View>
  );
}

const styles = StyleSheet.create({bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'}});
