import {DrawerActions, useNavigation} from '@react-navigation/native';
import {type ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {Accent} from './Accent';
import {AppBarTransparent} from './AppBarTransparent';

interface FloatingAppBarProps extends Omit<
  ComponentProps<typeof AppBarTransparent>,
  'actionButtonIcon' | 'onActionButtonPress'
> {
  leftButton?: 'back' | 'menu' | 'none';
}

/**
 * App bar on top of a full-screen camera or map. Use the dark accent on maps, because only that one gives the buttons a
 * background.
 */
export function FloatingAppBar({accent = Accent.LIGHT, leftButton = 'back', ...bar}: FloatingAppBarProps) {
  const navigation = useNavigation();
  const buttons = {
    back: {actionButtonIcon: 'arrow-left', onActionButtonPress: () => navigation.goBack()},
    menu: {actionButtonIcon: 'burger', onActionButtonPress: () => navigation.dispatch(DrawerActions.openDrawer())},
    none: {},
  } as const;
  return (
    <SafeAreaView edges={['top']} style={styles.bar}>
      <AppBarTransparent accent={accent} {...buttons[leftButton]} {...bar} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'}});
