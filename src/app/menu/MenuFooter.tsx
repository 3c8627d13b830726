import {DrawerActions, useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import {logoutAction} from '../../rdx/auth/actions';
import {pendingWrites$} from '../../rdx/helpers/pendingWrites';
import {selectUnreadNewsCount} from '../../rdx/news/selectors';
import {Colors} from '../../uikit';
import {isPreliveStage} from '../config/stage';
import type {DrawerRouteName} from '../navigation/AppParamList';
import {useMainDrawerScreenNames} from '../navigation/useMainDrawerScreenNames';
import {MenuItem} from './MenuItem';

interface MenuFooterProps {
  activeItemKey: string;
  onItemPress: (id: DrawerRouteName) => void;
}

export function MenuFooter({activeItemKey, onItemPress}: MenuFooterProps) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {bottom} = useSafeAreaInsets();
  const hasUnreadNews = useSelector(selectUnreadNewsCount) > 0;
  const isNewsAllowed = useMainDrawerScreenNames().includes('NewsStack');
  const ids = $tid.components.MenuView.items;
  const intlIds = $tk.menu.action;
  const logOut = () => {
    // The logout waits for pending requests. If one of them fails, the menu would cover the error.
    if (pendingWrites$.value.length) navigation.dispatch(DrawerActions.closeDrawer());
    dispatch(logoutAction());
  };
  const getCommonProps = (id: DrawerRouteName) => ({id, isSelected: id === activeItemKey, onPress: onItemPress});
  return (
    <View style={[styles.footer, {paddingBottom: bottom + 8}]}>
      {isPreliveStage() && (
        <MenuItem
          {...getCommonProps('VehicleSearchDebugScreen')}
          iconName="radar"
          intlId={intlIds.vehicleSearchDebug}
          testID={ids.vehicleSearchDebug}
        />
      )}
      {isNewsAllowed && (
        <MenuItem
          {...getCommonProps('NewsStack')}
          iconName="box"
          intlId={intlIds.news}
          highlighted={hasUnreadNews}
          testID={ids.news}
        />
      )}
      <MenuItem
        {...getCommonProps('SettingsStack')}
        iconName="setting"
        intlId={intlIds.settings}
        testID={ids.settings}
      />
      <MenuItem id="Logout" iconName="logout" intlId={intlIds.logOut} onPress={logOut} testID={ids.logout} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.border.separator, paddingTop: 8},
});
