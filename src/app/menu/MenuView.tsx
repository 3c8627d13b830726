import {useDrawerStatus} from '@react-navigation/drawer';
import {DrawerActions, useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {ScrollView, StyleSheet, type View} from 'react-native';

import {InertView} from '../../components/layers/InertView';
import {moveFocusInto} from '../../components/layers/moveFocusInto';
import type {DrawerRouteName} from '../navigation/AppParamList';
import {navigationService} from '../navigation/navigationService';
import {MenuFooter} from './MenuFooter';
import {MenuHeader} from './MenuHeader';
import {MenuItem} from './MenuItem';
import {useMainDrawerMenuItems} from './useMainDrawerMenuItems';

interface MenuViewProps {
  state: {index: number; routes: {name: string}[]};
  testID?: string;
}

/** Content of the drawer: the worker's name, the features that the worker has access to, settings and logout. */
export function MenuView({state, testID = $tid.components.MenuView.mainMenu}: MenuViewProps) {
  const navigation = useNavigation();
  const isOpen = useDrawerStatus() === 'open';
  const menuItems = useMainDrawerMenuItems();
  const menu = useRef<View>(null);
  useEffect(() => {
    if (!isOpen || !menu.current) return undefined;
    const moveFocusBack = moveFocusInto(menu.current);
    return moveFocusBack;
  }, [isOpen]);
  const activeItemKey = state.routes[state.index]?.name ?? '';
  const openRoute = (screen: DrawerRouteName) => {
    // Deferred, so that the item can show its pressed state first.
    setTimeout(() => {
      if (screen === activeItemKey) navigation.dispatch(DrawerActions.closeDrawer());
      else navigationService.navigate('MainStack', {screen});
    }, 0);
  };
  return (
    <InertView ref={menu} isInert={!isOpen} style={styles.menu} testID={testID}>
      <MenuHeader />
      <ScrollView contentContainerStyle={styles.rows}>
        {menuItems.map(item => (
          <MenuItem key={item.id} {...item} isSelected={item.id === activeItemKey} onPress={openRoute} />
        ))}
      </ScrollView>
      <MenuFooter activeItemKey={activeItemKey} onItemPress={openRoute} />
    </InertView>
  );
}

const styles = StyleSheet.create({menu: {flex: 1}, rows: {gap: 2, paddingVertical: 8}});
